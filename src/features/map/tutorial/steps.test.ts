import { files, Languages } from '@/locales';
import { cardPosition, demonstrationPoint, mapTutorialSteps } from './steps';

test.each([
  ['a phone', { height: 760, topMargin: 0, isSplitScreen: false }, [233, 100, 100, 233]],
  ['a low pane', { height: 360, topMargin: 20, isSplitScreen: true }, [120, 94, 94, 120]],
])('the cards on %s', (_, map, tops) => {
  const stage = { ...map, width: 400, bottomInset: 34 };
  const positions = mapTutorialSteps(files[Languages.En], stage).map((step) => cardPosition(step, stage));
  expect(positions).toEqual([...tops.map((top) => ({ top })), { bottom: 114 }, { bottom: 114 }]);
});

test('the demonstration goes to the middle of the first of the smallest regions', () => {
  const square = (corner: number, side: number) => ({
    id: corner,
    coordinates: [corner, corner + side].map((degrees) => ({ latitude: degrees, longitude: degrees })),
  });
  const regions = [{ id: 0, coordinates: [] }, square(0, 4), square(10, 2), square(20, 2)];
  expect(demonstrationPoint(regions)).toEqual({ latitude: 11, longitude: 11 });
});
