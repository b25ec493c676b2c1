import { placePriceLabel } from './priceLabel';

test.each([
  ['at the minimum', 100, 90, 20, 'flex-start'],
  ['below the range', 50, 90, 20, 'flex-start'],
  ['in the middle', 150, 90, 126, 'center'],
  ['at nine tenths', 190, 90, 210, 'flex-end'],
  ['above the range', 400, 90, 210, 'flex-end'],
  ['too long to centre at the left', 100, 150, 0, 'flex-start'],
  ['too long for the room at its right', 175, 150, 150, 'center'],
  ['not measured yet', 190, 0, 0, 'center'],
])('a price %s', (_, value, labelWidth, offset, pointer) => {
  expect(placePriceLabel({ min: 100, max: 200, value }, 300, labelWidth)).toEqual({ offset, pointer });
});
