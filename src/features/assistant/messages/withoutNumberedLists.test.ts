import { withoutNumberedLists } from './withoutNumberedLists';

test.each([
  ['1. Moda\n  2. Fener', '1\\. Moda\n  2\\. Fener'],
  ['- 3. kat', '- 3\\. kat'],
  ['1.250.000 ₺ and `a.b`', '1.250.000 ₺ and `a.b`'],
])('%j becomes %j', (markdown, escaped) => {
  expect(withoutNumberedLists(markdown)).toBe(escaped);
});
