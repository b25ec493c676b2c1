import type { DemographyRecord } from '@/core/records/demography';
import { Currencies, graphColorKeys, Levels } from '@/core/reference';
import { files, Languages } from '@/locales';
import { demographyCards } from './cards/demographyCards';
import type { Card, Reader } from './cards/sheet';
import { type DemographyTypeValue, demographyTypeList } from './demographyTypes';
import { demographyQuery } from './useDemography';

const reader: Reader = {
  t: files[Languages.En],
  language: Languages.En,
  currency: Currencies.Usd,
  rates: { date: '', 1: 1, 2: 40, 3: 45, 4: 50 },
  level: Levels.City,
};

function textsOf(card: Card): string[] {
  if ('counters' in card) return card.counters.map(({ title, value, tag }) => `${title} ${value} ${tag}`);
  if ('rows' in card) return card.rows.flat().map((cell) => (typeof cell === 'string' ? cell : cell.text));
  const bars = card.barData?.map(({ label, value }) => `${label} ${value} ${card.suffix}`) ?? [];
  return [...bars, ...(card.pieData?.map(({ label }) => label) ?? [])];
}

const shown = (type: DemographyTypeValue, record: DemographyRecord, changes?: Partial<Reader>) =>
  demographyCards(type, record, { ...reader, ...changes }).flatMap(textsOf);

// biome-ignore format: a table
test.each<[DemographyTypeValue, DemographyRecord['Demography'], string[]]>([
  ['populationDistribution', { PopulationTotal: 12_501, Area: 2, PopulationYoungRatio: 33.335 }, ['Population Density 6,251 Ppl./km²', 'Young (33.335%)']],
  ['populationDistribution', { PopulationTotal: 100, Area: 0 }, ['Population Density 0 Ppl./km²']],
  ['maritalStatus', { Married: 5, MarriedNever: 2, Widow: 1 }, ['Married (63%)', 'Divorced (0%)', 'Widow (13%)']],
  ['educationLevel', { EduLicenseDegreeRatio: 0.1, EduGraduateRatio: 0.2, EduHighSchoolratio: 40.006 }, ['Graduate and Above (0.3%)', 'Educated (40.01%)']],
  ['socioeconomicStatus', { HouseHold: 2.6, HouseIncome: 4000, SesGroupAPlusRatio: 7.5 }, ['Household 2.6 Ppl.', 'Income 4,000 ₺', 'Group A+ (7.5%)']],
  [
    'realEstateDistribution',
    { HousingCount: 200, CommercialCount: 100, Total_BB_Sale_2022: 7, Total_BB_Sale_2023: 99, Total_ATMorgaged_Sale_2022: 1, Total_BBMortgaged_Sale_2022: 2 },
    ['Business (33%)', 'Sales 7 pcs', 'Mortgages 3 pcs', 'Transactions 3.33 %'],
  ],
  [
    'household',
    { PopulationTotal: 1000, ExpenseHealth: 410, ExpenseTotal: 8000 },
    ['Medical 10 $', 'Medical 10250 $', 'Consumption per Person 200 $', 'Medical (5%)'],
  ],
  [
    'eCommerceTrends',
    { OnlineRetail: 1200, OnlineLegalBetting: 400, ECommerceRatio: 0.184, MobileUser: 21, PopulationTotal: 20 },
    ['Total E-commerce Market 40 $', 'Online Retail (75%)', 'E-commerce Ratio 18 %', 'Mobile Line per User 1.05 units'],
  ],
])('%s of %j', (type, Demography, expected) => {
  expect(shown(type, { Demography })).toEqual(expect.arrayContaining(expected));
});

test('every type makes do with a record that holds nothing', () => {
  const texts = demographyTypeList(reader.t).flatMap(({ value }) => shown(value, { Demography: {} }));
  expect(texts.filter((text) => /NaN|Infinity|null/.test(text))).toEqual([]);
});

test('amounts keep the lira sign while the rates are missing', () => {
  const texts = shown('household', { Demography: { ExpenseHealth: 400, SavingTotal: 80 } }, { rates: null });
  expect(texts).toEqual(expect.arrayContaining(['Medical 400 ₺', 'Saving per Person 80 ₺']));
});

test('the market and foreign-supply counters show only what is above zero', () => {
  const rows = demographyCards(
    'realEstateDistribution',
    { Demography: { TotalOwnerListingCount: 4 }, ArabicResult: { HouseCount: 0, LandCount: 1, LandTotal: 8 } },
    reader,
  ).map(textsOf);
  expect([rows[1], rows[4]]).toEqual([['FSBO 4 pcs'], ['Expat Land Owner 12.50 %']]);
  expect(demographyCards('realEstateDistribution', { Demography: {} }, reader)).toHaveLength(3);
});

test('cities of origin after the fourteenth have no colour', () => {
  const FellowCountryman = Array.from({ length: 15 }, (_, CountOf) => ({ CitizenCity: 'Rize', CountOf }));
  expect(demographyCards('citizenship', { FellowCountryman: { FellowCountryman } }, reader)).toMatchObject([
    { barData: [...graphColorKeys.map((color) => ({ color })), { color: undefined }] },
  ]);
});

test('regions are in alphabetical order, with their gaps marked, and links only above a district', () => {
  const record = {
    SubRegionals: [{ RegionName: 'Tuzla' }, { RegionName: 'Şile', CountyId: 7, BlockId: 9, HouseIncomeTotal: 800 }],
  };
  expect(shown('commercialParameters', record).slice(0, 8).join(';')).toBe('Şile||7;-;-;-;-;-;20 $;-');
  expect(shown('commercialParameters', record, { level: Levels.District })[0]).toBe('Şile');
});

test('the world is asked for without a query', () => {
  expect(demographyQuery({ activeLevel: Levels.World }, 500)).toEqual({});
});
