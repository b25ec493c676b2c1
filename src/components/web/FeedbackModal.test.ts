import { act, render } from '@testing-library/react-native';
import { createElement } from 'react';
import { FeedbackModal } from './FeedbackModal';
import { WebPage } from './WebPage';

let mockUser = 'Ada';
jest.mock('@/contexts', () => ({
  useThemeContext: () => ({ colors: {} }),
  useLanguageContext: () => ({ t: { locale: {} }, language: { isoCode: 'en-US' } }),
  useUserContext: () => ({ user: mockUser }),
}));
jest.mock('./feedbackPage', () => ({ feedbackPage: (user: string) => user }));
jest.mock('./WebPage', () => ({ WebPage: jest.fn(() => null) }));
jest.mock('../modal/usePageSheetInsets', () => ({ usePageSheetInsets: () => ({ top: 0, bottom: 0 }) }));

const page = () => jest.mocked(WebPage).mock.lastCall?.[0];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a form that was sent and closed does not close the next one, and a change of the user leaves its page alone', () => {
  const onClose = jest.fn();
  const modal = (visible: boolean) => createElement(FeedbackModal, { visible, onClose });
  const { rerender } = render(modal(true));
  act(() => page()?.onMessage?.('feedback-sent'));
  rerender(modal(false));
  act(() => jest.advanceTimersByTime(1000));

  rerender(modal(true));
  mockUser = 'Grace';
  rerender(modal(true));
  act(() => jest.advanceTimersByTime(1500));
  expect(onClose).not.toHaveBeenCalled();
  expect(page()?.source).toEqual({ html: 'Ada' });

  act(() => page()?.onMessage?.('feedback-sent'));
  act(() => jest.advanceTimersByTime(2000));
  expect(onClose).toHaveBeenCalledTimes(1);
});
