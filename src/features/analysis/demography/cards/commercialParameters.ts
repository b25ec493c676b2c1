import type { TableHeader, TableRow } from '@/components';
import type { SubRegionRow } from '@/core/records/demography';
import { Levels, levelToHeatMapKey } from '@/core/reference';
import type { LocaleTexts } from '@/locales';
import { lookupText } from '@/locales';
import type { CardsOf, Sheet } from './sheet';

const MISSING = '-';
const LEVELS_WITH_LINKS: readonly Levels[] = [Levels.World, Levels.Country, Levels.City, Levels.County];

const collator = new Intl.Collator();
const byName = (a: SubRegionRow, b: SubRegionRow) => collator.compare(a.RegionName ?? '', b.RegionName ?? '');

function commercialParametersTableHeader(locale: LocaleTexts): TableHeader[] {
  return [
    { label: locale.Ad, type: 'string' },
    { label: locale.demographics_pill1 },
    { label: locale.demographics_pill2 },
    { label: locale.demographics_pill3, type: 'string' },
    { label: locale.demographics_pill4, type: 'string' },
    { label: locale.demographics_pill5, type: 'string' },
    { label: locale.HouseIncomeTotal },
    { label: locale.ecommerce_density },
  ];
}

function nameCell(region: SubRegionRow, level: Levels | undefined): string {
  if (!region.RegionName) return MISSING;
  const idKey = level !== undefined && LEVELS_WITH_LINKS.includes(level) && levelToHeatMapKey[level];
  const id = idKey && region[idKey];
  return id ? `${region.RegionName}||${id}` : region.RegionName;
}

function cellsOf(region: SubRegionRow, { locale, level, people, symbol, count, price }: Sheet): TableRow {
  const figure = (value: number | null | undefined, write: (value: number) => string) =>
    typeof value === 'number' ? { text: write(value), value } : MISSING;
  const maritalStatus = region.MaritalDensity === 'Married' ? locale.Married : locale.MarriedNever;

  return [
    nameCell(region, level),
    figure(region.PopulationTotal, (population) => `${count(population)} ${people}`),
    region.AgeDensity ?? MISSING,
    region.MaritalDensity ? maritalStatus : MISSING,
    region.EducationDensity ? lookupText({ locale }, region.EducationDensity) : MISSING,
    region.SESDensity ?? MISSING,
    figure(region.HouseIncomeTotal, (income) => `${price(income)} ${symbol}`),
    figure(region.ECommerceDensity, (density) => `${density}%`),
  ];
}

export const commercialParameters: CardsOf = (sheet) => {
  const { record, locale, sum, count, row } = sheet;
  const rows = [...(record.SubRegionals ?? [])].sort(byName).map((region) => cellsOf(region, sheet));

  return [
    rows.length > 0 ? { headers: commercialParametersTableHeader(locale), rows } : undefined,
    row(
      ['car-side', 'demographics_car', count(sum('CarCount')), locale.Adet],
      ['atm', 'demographics_atm', count(sum('AtmCount')), locale.Adet],
    ),
    row(
      ['pharmacy', 'demographics_pharmacy', count(sum('PharmacyCount')), locale.Adet],
      ['bank', 'demographics_bank', count(sum('BankBranchCount')), locale.Adet],
    ),
    row(['truck', 'demographics_vehicle', count(sum('VehicleCount')), locale.Adet]),
  ];
};
