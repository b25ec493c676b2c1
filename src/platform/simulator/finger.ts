const TAP_SLOP = 10;

/** A finger that has dragged does not tap, but a mouse clicks whatever it dragged along. This makes it a finger. */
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
