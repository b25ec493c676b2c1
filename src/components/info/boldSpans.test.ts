import { boldSpans } from './boldSpans';

test.each([
  ['a **b** c <b>d</b>', 'a [b] c [d]'],
  ['x **a*b** y', 'x **a*b** y'],
  ['x <b></b> **open', 'x <b></b> **open'],
  ['**a*b**', '[a*b]'],
  ['****', ''],
])('%s reads as %s', (markup, shown) => {
  const spans = boldSpans(markup).map(({ text, isBold }) => (isBold ? `[${text}]` : text));
  expect(spans.join('')).toBe(shown);
});
