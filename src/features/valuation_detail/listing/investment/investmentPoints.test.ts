import type { ComparableDetailRecord, InvestmentAnalysisRecord } from '@/core/records/listing';
import { files, Languages } from '@/locales';
import { getPoints } from './investmentPoints';

const { locale } = files[Languages.En];

function rowsOf(
  analysis: InvestmentAnalysisRecord,
  listing: ComparableDetailRecord = {},
  value: Languages = Languages.En,
) {
  return getPoints({ ...listing, InvestmentAnalysis: analysis }, files[value], { value }).map(({ keys }) => keys);
}

test.each<[InvestmentAnalysisRecord, string, boolean, string]>([
  [{ InvestYield: 5.5 }, '+5.5%', true, locale.investmentscore_percent_high.replace('{percent}', '5.5%')],
  [{ InvestUnitPriceSale: 12 }, '+12%', false, locale.investmentscore_percent_high.replace('{percent}', '12%')],
  [{ InvestUnitPriceSale: -12 }, '-12%', true, locale.investmentscore_percent_low.replace('{percent}', '12%')],
  [{ InvestUnitPriceRent: -3 }, '-3%', false, locale.investmentscore_percent_rent_low.replace('{percent}', '3%')],
  [
    { InvestAge: -4 },
    `-4 ${locale.yaş}`,
    true,
    locale.investmentscore_percent_age_low.replace('{percent}', `4 ${locale.yaş}`),
  ],
  [
    { InvestFacilities: 2, InvestArea: 0 },
    '+2',
    true,
    locale.investmentscor_facilities_high.replace('{facilities}', '2'),
  ],
])('%j is the one comparison, %s', (analysis, text, isGood, info) => {
  const [price = [], , , structure = []] = rowsOf(analysis);
  expect([...price, ...structure]).toMatchObject([{ text, isGood, info }]);
});

test('a Turkish sentence puts the per cent sign first', () => {
  expect(rowsOf({ InvestYield: 5.5 }, {}, Languages.Tr)[0]?.[0]?.info).toContain('%5.5');
});

test('regional scores are rounded and unmarked, and show at 0 but not when missing', () => {
  const scores = { RegionalAnalysisCountyPoint: 72.6, RegionalAnalysisCityPoint: 0 };
  expect(rowsOf(scores, { CountyName: 'Kadıköy' })[1]).toEqual([
    { name: `${locale.investment_county} (Kadıköy)`, text: '73' },
    { name: locale.investment_city, text: '0' },
  ]);
});

test('every amenity has a row, near or not', () => {
  const marks = rowsOf({ InvestTransportation: 3, InvestSchool: 0 })[2]?.map(({ isGood }) => isGood);
  expect(marks).toEqual([true, false, false, false, false, false]);
});
