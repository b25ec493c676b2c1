import { render } from '@testing-library/react-native';
import { createElement } from 'react';
import { ScrollView } from 'react-native';
import { WidgetRow } from './WidgetRow';

jest.mock('./WidgetCard', () => ({ WidgetCard: () => null }));
jest.mock('./useWidgetPress', () => ({ useWidgetPress: () => ({ isBusy: false }) }));

test("a row that shows another answer's cards begins at the first, and one that is only drawn again stays", () => {
  const [first, second] = [[{ type: 'trend' }], [{ type: 'trend' }]];
  const { rerender, UNSAFE_getByType } = render(createElement(WidgetRow, { widgets: first }));
  const scrollTo = jest.mocked(UNSAFE_getByType(ScrollView).instance.scrollTo);
  const scrolls = [first, second, second].map((widgets) => {
    scrollTo.mockClear();
    rerender(createElement(WidgetRow, { widgets }));
    return scrollTo.mock.calls;
  });
  expect(scrolls).toEqual([[], [[{ x: 0, animated: false }]], []]);
});
