import { cutHtml } from './cutHtml';

test.each([
  ['<b>yes</b>', 10, '<b>yes</b>'],
  ['<b>yes</b>', 8, '<b>yes'],
  ['fish &amp; chips', 8, 'fish '],
  ['house 🏠', 7, 'house '],
  ['house 🏠', undefined, 'house 🏠'],
])('"%s" cut to %s characters is "%s"', (html, length, cut) => {
  expect(cutHtml(html, length)).toBe(cut);
});
