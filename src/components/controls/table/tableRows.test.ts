import { createComparer, getNumericValue, isServiceTime, type TableCell, type TableHeader, textOf } from './tableRows';

test.each([
  ['1.250', 1250],
  ['12.5', 12.5],
  ['₺1.250.000', 1250000],
  ['$1,250', 1250],
  ['-.5', -0.5],
  ['none', Number.NaN],
])('%s reads as %d', (text, value) => {
  expect(getNumericValue(text)).toBe(value);
});

test.each<[TableHeader['type'], TableCell[], string[]]>([
  ['string', ['Şile||1', 'Bornova||null', 'Adalar||9'], ['Adalar||9', 'Şile||1']],
  ['date', ['2025-01-02T00:00:00', '-', '2024-12-30T00:00:00'], ['2024-12-30T00:00:00', '2025-01-02T00:00:00']],
  [undefined, ['1.250', '', '900'], ['900', '1.250']],
  [undefined, [{ text: '%10', value: 10 }, '-', { text: '%9,75', value: 9.75 }], ['%9,75', '%10']],
])('a %s column sorts both ways with the missing value last', (type, cells, ascending) => {
  const sorted = (isAscending: boolean) =>
    cells
      .map((cell) => [cell])
      .sort(createComparer(0, type, isAscending))
      .map(([cell]) => textOf(cell));
  expect(sorted(true)).toEqual([...ascending, '-']);
  expect(sorted(false)).toEqual([...[...ascending].reverse(), '-']);
});

test('a name with a digit before a T is no date', () => {
  expect([isServiceTime('2025-01-02T10:00:00'), isServiceTime('3T Plaza')]).toEqual([true, false]);
});
