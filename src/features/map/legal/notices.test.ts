import { legalQueryBody, mayHaveMore, noticeText } from './notices';

test.each([
  ['null', undefined, 5000, undefined],
  ['null', 100, 1000, undefined],
  ['imar', 100, null, 'imar'],
  ['encümen', 150, 1500, 'encümen'],
] as const)('the tab %s with a radius of %s', (kind, radius, GeoBuffer, FilterTerm) => {
  const body = legalQueryBody({ latitude: 41, longitude: 29 }, kind, 20, radius);
  expect(body).toEqual({ Lat: 41, Lon: 29, StartIndex: 20, EndIndex: 30, GeoBuffer, FilterTerm });
});

test.each([
  [[7], false],
  [[10, 4], true],
  [[10, 4, 0], false],
  [[10, 10, 0], true],
  [[10, 10, 0, 0], false],
])('after pages of %j, asking for more is %s', (pages, asks) => {
  const held = pages.reduce((sum, rows) => sum + rows);
  expect(mayHaveMore(held, (pages.length - 1) * 10)).toBe(asks);
});

test('a summary loses its markup and its line breaks', () => {
  expect(noticeText({ Summary: '<p>im\r\nar</p><p>planı</p>\t' })).toBe('imar  planı');
});
