import { act, render } from '@testing-library/react-native';
import { createElement } from 'react';
import { Modal } from './Modal';

jest.mock('@/contexts', () => ({ useThemeContext: () => ({ colors: {} }) }));
jest.mock('../controls/layout/ModalHeader', () => ({ ModalHeader: () => null }));
jest.mock('./usePageSheetInsets', () => ({ usePageSheetInsets: () => ({ top: 0, bottom: 0 }) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a modal tells its latest handler, once, that its window has gone', () => {
  const modal = (visible: boolean, onClosed: () => void) =>
    createElement(Modal, { visible, onClosed, noScroll: true, setIsModalVisible() {} });
  const [earlier, latest] = [jest.fn(), jest.fn()];
  const { rerender } = render(modal(true, earlier));

  rerender(modal(false, latest));
  expect(latest).not.toHaveBeenCalled();
  act(() => jest.runAllTimers());
  expect([earlier.mock.calls.length, latest.mock.calls.length]).toEqual([0, 1]);
});
