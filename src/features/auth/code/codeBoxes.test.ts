import { afterBackspace, afterTyping, type BoxEdit } from './codeBoxes';

/** A dot is an empty box. */
const boxes = (picture: string) => [...picture].map((character) => character.replace('.', ''));
const pictured = ({ texts, focus }: BoxEdit) => [texts.map((text) => text || '.').join(''), focus];

test.each([
  ['12....', 2, '3', '123...', 3],
  ['12....', 0, '91', '92....', 1],
  ['12....', 1, '23', '13....', 2],
  ['123456', 5, '66', '123456', 5],
  ['12345.', 5, '6', '123456', 5],
  ['9.....', 3, '123456', '123456', 5],
  ['9.....', 0, '9123456', '123456', 5],
  ['......', 0, '123 456 ', '123456', 5],
  ['......', 0, '1234', '1.....', 1],
])('%s with box %i changed to "%s" gives %s', (before, box, text, after, focus) => {
  expect(pictured(afterTyping(boxes(before), box, text))).toEqual([after, focus]);
});

test.each([
  ['123...', 3, '12....', 2],
  ['1234..', 3, '123...', 2],
  ['12....', 0, '.2....', 0],
])('%s with Backspace in box %i gives %s', (before, box, after, focus) => {
  expect(pictured(afterBackspace(boxes(before), box))).toEqual([after, focus]);
});
