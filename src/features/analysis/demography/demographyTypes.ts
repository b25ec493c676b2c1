import { turkishLira } from '@/core/reference';
import type { LanguageFile } from '@/locales';

export type DemographyTypeValue =
  | 'populationDistribution'
  | 'ageDistribution'
  | 'maritalStatus'
  | 'educationLevel'
  | 'socioeconomicStatus'
  | 'citizenship'
  | 'realEstateDistribution'
  | 'household'
  | 'eCommerceTrends'
  | 'commercialParameters';

export interface DemographyType {
  label: string;
  value: DemographyTypeValue;
  /** The field that the map is coloured by. `head` and `unit` are the title and the unit of the map's legend. */
  parameter: string;
  head: string;
  unit: string;
  /** The field holds the names of categories, not numbers. */
  textRange?: boolean;
}

function categories(value: DemographyTypeValue, label: string, parameter: string): DemographyType {
  return { value, label, parameter, head: label, unit: '', textRange: true };
}

export function demographyTypeList({ locale }: LanguageFile): [DemographyType, ...DemographyType[]] {
  const people = locale.demographics_population_title;
  const population = { parameter: 'PopulationTotal', head: locale.demographics_pill1, unit: people };

  return [
    { value: 'populationDistribution', label: locale.demographics_pill1, ...population },
    categories('ageDistribution', locale.demographics_pill2, 'AgeDensity'),
    categories('maritalStatus', locale.demographics_pill3, 'MaritalDensity'),
    categories('educationLevel', locale.demographics_pill4, 'EducationDensity'),
    categories('socioeconomicStatus', locale.demographics_pill5, 'SESDensity'),
    { value: 'citizenship', label: locale.demographics_pill6, ...population },
    {
      value: 'realEstateDistribution',
      label: locale.demographics_subpill3,
      parameter: 'TotalSale',
      head: locale.demographics_realized2,
      unit: locale.demographics_piece,
    },
    // The legend shows incomes unconverted, in lira.
    {
      value: 'household',
      label: locale.demographics_subpill5,
      parameter: 'HouseIncome',
      head: locale.HouseIncome,
      unit: turkishLira,
    },
    {
      value: 'eCommerceTrends',
      label: locale.demographics_subpill51,
      parameter: 'ECommerceDensity',
      head: locale.ecommerce_density,
      unit: '%',
    },
    {
      value: 'commercialParameters',
      label: locale.demographics_subpill4,
      parameter: 'HouseHold',
      head: locale.demographics_byHouse,
      unit: people,
    },
  ];
}
