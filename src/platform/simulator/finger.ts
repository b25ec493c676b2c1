const TAP_SLOP = 10;

/** A drag with a finger ends without a tap, but one with a mouse ends in a click. This drops the click. */
export function treatMouseAsFinger(): void {
  let start = { x: 0, y: 0 };
  addEventListener(
    'pointerdown',
    ({ x, y }) => {
      start = { x, y };
    },
    true,
  );
  addEventListener(
    'click',
    (event) => {
      const isFromPointer = event.detail > 0;
      if (isFromPointer && Math.hypot(event.x - start.x, event.y - start.y) > TAP_SLOP) event.stopPropagation();
    },
    true,
  );
}
