/*
 * Checks how a text is cut into links, including repeated, overlapping and differently written
 * ones.
 */
import { parseClickableText } from './clickableText';

const TEL = '[tel:+905321112233]';

test.each([
  ['Bring the keys', 'Bring the keys'],
  ['See www.example.com/a now', 'See [https://www.example.com/a] now'],
  ['(+90 532 111 22 33), again (+905321112233) or +90 532 111 22 33', `${TEL}, again ${TEL} or ${TEL}`],
  ['Ali@example.com\nAli@example.com', '[mailto:ali@example.com]\n[mailto:ali@example.com]'],
  ['Ayşe ile görüşme (+90 532 111 22 33)\nHotel: 0532 111 22 44', `Ayşe ile görüşme ${TEL}\nHotel: [tel:05321112244]`],
  ['https://example.com/05321112233?to=a@example.com end', '[https://example.com/05321112233?to=a@example.com] end'],
  ['5321112233@example.com', '[mailto:5321112233@example.com]'],
])('%j', (text, expected) => {
  // Each link is replaced by its target in brackets, so one joined string shows both where the
  // text was cut and what a press opens.
  const shown = parseClickableText(text).map((part) => (part.type === 'text' ? part.content : `[${part.href}]`));
  expect(shown.join('')).toBe(expected);
});
