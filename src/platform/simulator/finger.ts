const TAP_SLOP = 10;

/** Drops the click that ends a drag with the mouse, since a drag with a finger does not end in a tap. */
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
