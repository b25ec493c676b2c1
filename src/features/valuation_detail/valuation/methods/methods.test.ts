/*
 * Checks the order and the standing of valuation methods, and the cells of the comparables table.
 * The functions under test take plain records, so nothing is rendered and no request is made.
 * `resultWith` builds a record from the few fields that matter to a case.
 */
import { resultWith } from '@testing/valuationRecords';
import type { ValuationRecord } from '@/core/records/valuation';
import { files, Languages } from '@/locales';
import { comparablesTable } from './comparablesTable';
import { listedMethods, standingOf } from './methodRules';

test('methods are ordered by name, without the summary, reports and unknown codes', () => {
  // The first five have distinct names and pass the filter. The last three each fail it for a
  // different reason: code 80 and code 7 are not listed, and a report is left out whatever its
  // code.
  const results = [
    ...['Konum Analizi', 'Modelleme', 'Dar Piyasa', 'Piyasa Analizi', 'Derin Piyasa'].map((Description) =>
      resultWith({ Description }),
    ),
    ...[{ ValuationMethod: 80 }, { IsReport: true }, { ValuationMethod: 7 }].map(resultWith),
  ];
  // "Konum Analizi" and "Piyasa Analizi" share the last rank, so the stable sort leaves them in
  // their order of input.
  expect(listedMethods(results).map(({ Description }) => Description)).toEqual([
    'Dar Piyasa',
    'Derin Piyasa',
    'Modelleme',
    'Konum Analizi',
    'Piyasa Analizi',
  ]);
});

type Fields = Partial<ValuationRecord>;

// biome-ignore format: a table
test.each<[string, summary: Fields, second: Fields, isRent: boolean, standings: string[]]>([
  ['before any choice', { IsSelected: true }, {}, false, ['selected', 'open']],
  ['after choosing the second', {}, { IsSelected: true }, false, ['suggested open', 'selected']],
  ['for rent, after a choice for sale', {}, { IsSelected: true }, true, ['selected', 'open']],
  ['with a default of its own for rent', { OriginalMethodRent: 100 }, {}, true, ['open', 'selected']],
  ['with a failed rent check', {}, { QualityControlRent: false }, true, ['selected', '']],
])('two methods %s', (_name, summary, second, isRent, standings) => {
  // The standings are listed in this order: the default method 90 first, then method 100.
  const methods = [resultWith(), resultWith({ ValuationMethod: 100, ...second })];
  // In the first case the summary itself has `IsSelected`, which must not count as a choice by the
  // owner.
  const results = [resultWith({ ValuationMethod: 80, OriginalMethod: 90, ...summary }), ...methods];
  // An empty string stands for a method that has no mark and cannot be chosen.
  const described = methods
    .map((method) => standingOf(method, results, isRent))
    .map(({ mark, canBeChosen }) => [mark, canBeChosen && 'open'].filter(Boolean).join(' '));
  expect(described).toEqual(standings);
});

test('the table has three more columns for housing, and a dash for what is empty or zero', () => {
  // The age of 0 is there to become a dash.
  const listing = { PropertyPriceTypeId: 1, AdjustedPrice: 900, Lat: 0, Long: 0, Bathroom: 2, Age: 0 };
  const listings = [
    { ...listing, BrutArea: 90, PropertyType: 'Apartman Dairesi' },
    { ...listing, BrutArea: 0, PropertyType: 'Hangar' },
  ];
  const texts = (isHousing: boolean) =>
    comparablesTable(listings, { t: files[Languages.En], isHousing, priceText: (amount) => `${amount} ₺` }).rows.map(
      (row) => row.map((cell) => (typeof cell === 'string' ? cell : cell.text)).join('|'),
    );

  // Eleven cells: the row number and all ten columns. The price per area is 900 / 90 = 10.
  expect(texts(true)[0]).toBe('1|-|-|-|90|2|-|-|Flat|900 ₺|10 ₺/m²');
  // Eight cells remain without bathrooms, age and floor. The area of 0 leaves both itself and the
  // unit price as dashes.
  expect(texts(false)[1]).toBe('2|-|-|-|-|Hangar|900 ₺|-');
});
