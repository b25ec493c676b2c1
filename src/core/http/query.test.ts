/*
 * Checks address building against a table and random text, and has a real shell parse a curl line,
 * so running it needs `sh`.
 */
import { execFileSync } from 'node:child_process';
import fc from 'fast-check';
import { addParameters, fetchToCurl, sortByKeys, withPath, withQuery } from '.';

// Null and undefined are dropped, while false and an empty string stay. An address with a `?` gets
// `&`, even right after it.
test.each([
  ['/geo', { b: 2, a: null, c: undefined }, '/geo?b=2'],
  ['/geo?x=1', { y: false, z: '', rooms: [1, 2] }, '/geo?x=1&y=false&z=&rooms=1,2'],
  ['/risk?', { lat: 41 }, '/risk?&lat=41'],
  ['/geo', {}, '/geo'],
  ['/geo', sortByKeys({ b: 1, a: 2, Z: 3 }), '/geo?Z=3&a=2&b=1'],
])('%s with %j is %s', (url, parameters, expected) => {
  expect(addParameters(url, parameters)).toBe(expected);
  expect(withQuery(url, parameters)).toBe(expected);
});

test('no text can leave its parameter or its path segment', () => {
  const texts = fc.oneof(fc.string({ unit: 'binary' }), fc.string(), fc.constantFrom('..', '.', '../me', 'a&b=c#d'));
  fc.assert(
    fc.property(texts, (text) => {
      // `URL` resolves dot segments, so a raw `..` would give `/a/c` and fail the match.
      const { pathname, searchParams } = new URL(withQuery(withPath('http://host/a/b', text, 'c'), { text }));
      expect([...searchParams]).toEqual([['text', text]]);
      expect(pathname).toMatch(/^\/a\/b\/[^/]*\/c$/);
    }),
  );
  // Half a surrogate pair makes `encodeURIComponent` throw, so it must become U+FFFD first.
  expect(withQuery('/', { cut: '🏠'.slice(0, 1) })).toBe('/?cut=%EF%BF%BD');
});

test('a shell reads a curl line back word for word, without the token', () => {
  const body = `{"note":"it's $(whoami)"}`;
  const line = fetchToCurl({
    uri: 'http://h/?a=`id`&b',
    options: { method: 'POST', headers: { Authorization: 'Bearer x' }, body },
  });
  // `printf` repeats its format for each argument, which puts each word on its own line as long as
  // none contains a line break.
  const words = execFileSync('sh', ['-c', `printf '%s\\n' ${line}`], { encoding: 'utf8' })
    .trim()
    .split('\n');
  expect(words).toEqual(['curl', '-X', 'POST', '-H', 'Authorization: ***', '-d', body, 'http://h/?a=`id`&b']);
});
