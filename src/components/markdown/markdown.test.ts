import { parseMarkdown } from './parseMarkdown';
import { plainText } from './plainText';

function shown(markdown: string): string {
  const [block] = parseMarkdown(markdown);
  return block && 'runs' in block ? block.runs.map(({ text }) => text).join('') : '';
}

test.each([
  ['[site](https://a\\.example) ![x](y)', '[site](https://a.example) ![x](y)'],
  ['"**Moda**" is Kadıköy\'s -- really...', '“Moda” is Kadıköy’s – really…'],
  ['Wait\\.\\.\\. `"a" -- b`', 'Wait... "a" -- b'],
  ['1\\. is no list, R&amp;D < 5', '1. is no list, R&D < 5'],
])('%s is shown as %s', (markdown, text) => {
  expect(shown(markdown)).toBe(text);
});

test('lists keep their numbering, nesting and emphasis', () => {
  const paragraph = (run: object) => ({ type: 'paragraph', runs: [run] });

  expect(parseMarkdown('3. ***a***\n   - b')).toEqual([
    {
      type: 'list',
      items: [
        {
          marker: '3.',
          blocks: [
            paragraph({ text: 'a', isBold: true, isItalic: true }),
            { type: 'list', items: [{ marker: '•', blocks: [paragraph({ text: 'b' })] }] },
          ],
        },
      ],
    },
  ]);
});

test.each([20, 20_000])('a text of %i nested quotes shows, with no more than ten of them drawn', (depth) => {
  const markdown = `${'>'.repeat(depth)} deep`;
  let [block] = parseMarkdown(markdown);
  let drawn = 0;
  for (; block?.type === 'quote'; drawn++) [block] = block.blocks;

  expect(drawn).toBeLessThanOrEqual(10);
  expect(block).toEqual({ type: 'paragraph', runs: [{ text: expect.stringMatching(/^>+ deep$/) }] });
});

test.each([
  ['# Title\n**a** and __b__, *c*\\.', 'Title\na and b, c.'],
  ['2 * 3 * 4', '2 * 3 * 4'],
  ['* one\n* *two*', 'one\ntwo'],
  ['https://a\\.example/b_c_d/e__f__g and _h_', 'https://a.example/b_c_d/e__f__g and h'],
  ['- one\n+ two\n1. three', 'one\ntwo\n1. three'],
  ['"[site](https://a.example)" -- ok', '"site" -- ok'],
])('%j is copied as %j', (markdown, text) => {
  expect(plainText(markdown)).toBe(text);
});
