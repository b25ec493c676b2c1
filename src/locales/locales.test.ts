import { files } from './files';
import { fillPlaceholders } from './fillPlaceholders';
import { Languages } from './languages';
import { lookupText } from './lookupText';

const english = files[Languages.En];
const turkish = files[Languages.Tr];

describe.each(Object.entries(Languages))('the %s dictionary', (_, language) => {
  const t = files[language];
  const entries = Object.entries(t.locale);
  const keysWhere = (isFaulty: (text: string, key: string) => boolean) =>
    entries.filter(([key, text]) => isFaulty(text, key)).map(([key]) => key);

  test('has the English keys, in the same order', () => {
    expect(Object.keys(t.locale)).toEqual(Object.keys(english.locale));
  });

  test.each([
    ['placeholders', /\{\w+\}/g],
    ['bold marks', /\*\*/g],
  ])('keeps the %s of each English text', (_, pattern) => {
    const marksOf = (text: string) => (text.match(pattern) ?? []).sort().join();
    expect(keysWhere((text, key) => marksOf(text) !== marksOf(lookupText(english, key, '')))).toEqual([]);
  });

  test('has single lines only', () => {
    expect(keysWhere((text) => /[\n\r\u2028\u2029]/.test(text))).toEqual([]);
  });

  test('leaves nothing empty but the halves of split sentences', () => {
    const halves = ['meeting_with', 'contact_meeting', 'clarification_text_4'];
    expect(keysWhere((text, key) => !text.trim() && !halves.includes(key))).toEqual([]);
  });

  test.each(['Turkiye', 'Spain', 'Portugal'] as const)('finds %s by its name in any language', (country) => {
    for (const other of Object.values(files)) {
      expect(lookupText(t, other.locale[country])).toBe(t.locale[country]);
    }
  });
});

test.each([
  ['Mart', undefined, 'March'],
  ['Giriş altı', undefined, 'Below entrance'],
  ['Giriş Altı', undefined, 'Below Entrance'],
  ['mart', undefined, 'mart'],
  ['constructor', undefined, 'constructor'],
  ['__proto__', 'Unknown', 'Unknown'],
  ['contact_meeting', undefined, 'contact_meeting'],
])('the value %s with the fallback %s reads %s in English', (value, fallback, text) => {
  expect(lookupText(english, value, fallback)).toBe(text);
});

test.each([
  [turkish.locale.contact_followed_successfully, { name: "$& $'" }, "$& $' takibe alındı"],
  ['"{listName}": {itemCount}', { listName: '{itemCount}', itemCount: 0 }, '"{itemCount}": 0'],
  ['{count} {constructor}', {}, '{count} {constructor}'],
])('%s is filled literally with %j', (text, values, filled) => {
  expect(fillPlaceholders(text, values)).toBe(filled);
});
