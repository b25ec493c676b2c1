import { optionSearch, sortedByLabel } from './optionSearch';

const cities = ['Kırklareli', 'İstanbul', 'Ankara', 'Ağrı', 'Adana'].map((label) => ({ label, value: label }));

test.each([
  ['istanbul', ['İstanbul']],
  ['kır', ['Kırklareli']],
  ['kir', ['Kırklareli']],
  ['AĞRI', ['Ağrı']],
  ['  ', ['Adana', 'Ağrı', 'Ankara', 'İstanbul', 'Kırklareli']],
])('a search for "%s" in the ordered list finds %j', (text, found) => {
  expect(optionSearch(sortedByLabel(cities))(text).map(({ label }) => label)).toEqual(found);
});
