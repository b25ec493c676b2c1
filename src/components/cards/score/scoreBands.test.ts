import { themeColors } from '@/core/theme/palette';
import { legendPosition, scoreColor } from './scoreBands';

test.each([
  [-5, 0, '#ff4444'],
  [0, 0, '#ff4444'],
  [20, 12.5, '#ff6622'],
  [40, 25, '#ff8800'],
  [45, 35, '#ffb000'],
  [55, 55, '#c8e348'],
  [65, 75, '#6ecf70'],
  [70, 85, '#4caf50'],
  [85, 92.5, '#4CAF50'],
  [120, 100, '#4CAF50'],
])('a score of %d stands at %d per cent of the legend, in %s', (score, position, color) => {
  expect(legendPosition(score)).toBe(position);
  expect(scoreColor(score, themeColors.light)).toBe(color);
});
