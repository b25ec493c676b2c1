import { placePopover } from './placement';

const bounds = { x: 10, y: 10, width: 380, height: 780 };
const panel = { width: 200, height: 100 };

test.each([
  ['centred below', { x: 180, y: 100 }, { side: 'bottom', left: 100, top: 149, pointerX: 100 }],
  ['above, near the bottom', { x: 180, y: 720 }, { side: 'top', left: 100, top: 611, pointerX: 100 }],
  ['inside the edge, still pointing at it', { x: 340, y: 100 }, { side: 'bottom', left: 190, top: 149, pointerX: 170 }],
])('the panel stands %s', (_, origin, placement) => {
  expect(placePopover({ ...origin, width: 40, height: 40 }, panel, bounds)).toEqual(placement);
});

test('it stays on screen beside an anchor that is taller than the window', () => {
  const { top } = placePopover({ x: 0, y: -200, width: 400, height: 1400 }, panel, bounds);
  expect(top).toBe(10);
});
