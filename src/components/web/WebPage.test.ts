import { fireEvent, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { simulator } from '@/platform/simulator';
import { WebPage } from './WebPage';

jest.mock('@/platform/WebView', () => ({ WebView: 'WebView' }));
jest.mock('@/contexts', () => ({
  useThemeContext: () => ({ colors: {} }),
  useLanguageContext: () => ({ t: { locale: { try_again: 'Try Again' } } }),
}));

test('a page that is tried again may be redirected as at its first load', () => {
  render(createElement(WebPage, { source: { uri: 'https://link.example/1' }, accessibilityLabel: 'Page' }));
  // Android reports a failed load as finished first.
  fireEvent(screen.getByLabelText('Page'), 'load');
  fireEvent(screen.getByLabelText('Page'), 'error');
  fireEvent.press(screen.getByText('Try Again'));

  expect(screen.getByLabelText('Page').props.onShouldStartLoad('https://site.example/', false)).toBe(true);
  expect(simulator.callsTo('inAppBrowser.open')).toEqual([]);
});
