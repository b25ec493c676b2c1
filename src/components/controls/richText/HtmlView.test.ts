import { fireEvent, render, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { simulator } from '@/platform/simulator';
import { HtmlView } from './HtmlView';

jest.mock('@/platform/WebView', () => ({ WebView: 'WebView' }));
jest.mock('@/contexts', () => ({ useThemeContext: () => ({ colors: {} }), useLanguageContext: () => ({}) }));

test('a link in a text opens in the browser, and never in place of the text', () => {
  const link = 'https://elsewhere.example/sign-in';
  render(createElement(HtmlView, { html: `<a href="${link}">Offer</a>`, accessibilityLabel: 'About' }));
  const page = screen.getByLabelText('About');

  fireEvent(page, 'message', JSON.stringify({ type: 'linkForBack', result: link }));
  expect(page.props.onShouldStartLoad(link, false)).toBe(false);
  expect(simulator.callsTo('inAppBrowser.open').map(([url]) => url)).toEqual([link]);
});
