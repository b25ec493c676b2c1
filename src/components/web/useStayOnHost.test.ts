import { renderHook } from '@testing-library/react-native';
import { simulator } from '@/platform/simulator';
import { useStayOnHost } from './useStayOnHost';

jest.mock('@/contexts', () => ({ useThemeContext: () => ({}), useLanguageContext: () => ({}) }));

beforeEach(simulator.reset);

test.each([
  ['https://site.example/faq', false, undefined],
  ['https://landing.example/next', false, undefined],
  ['mailto:help@other.example', false, undefined],
  ['https://video.example/embed', true, undefined],
  ['https://site.example.evil.example/', false, 'https://site.example.evil.example/'],
  ['https://other.example/?at=1&cat=a%20b&rt_exp=2&accessToken=3#top', false, 'https://other.example/?cat=a%20b#top'],
])('after a first load that was redirected, a link to %s', (url, isInnerFrame, openedOutside) => {
  const view = renderHook(() => useStayOnHost({ source: { uri: 'https://www.site.example/?at=1' } })).result.current;
  expect(view.onShouldStartLoad('https://landing.example/', false)).toBe(true);
  view.onLoad();

  expect(view.onShouldStartLoad(url, isInnerFrame)).toBe(!openedOutside);
  expect(simulator.callsTo('inAppBrowser.open')[0]?.[0]).toBe(openedOutside);
});
