/*
 * Builds the labelled features that describe a stored property, with a different set of rows for
 * each kind of property. The row functions only declare rows: a text key, the source of the value,
 * an icon and perhaps a unit. Conditions on type and country are settled at that point, by
 * spreading the result of `when`, so a row that doesn't apply leaves no gap. readRows then turns
 * the declarations into labels and values, in the same order. getImmovableData is the way in when
 * the kind isn't known beforehand.
 */
import {
  apartmentTypeList,
  energyCertificateList,
  facadeList,
  HousingType,
  heatingSystemList,
  housingTypeList,
  isIberian,
  LandType,
  landCropList,
  landLandscapeList,
  landPossibilityList,
  landSlopeList,
  landscapeList,
  landTypeList,
  PlotType,
  plotPossibilitiesList,
  plotTypeList,
  possibilityList,
  structuralSituationList,
  structureConditionList,
  usageStatusList,
} from '@/core/options';
import type { PropertyRecord } from '@/core/records/property';
import { squareMeters, ValuationType } from '@/core/reference';
import { kindOfProperty, type PropertyKind } from '@/features/valuation_entry';
import type { LanguageFile } from '@/locales';
import { categoryOf } from '../storedProperty';
import { commercialRows } from './commercialRows';
import { AREA, type ImmovableDataRow, LENGTH, many, one, type Row, readRows, when } from './rows';

/**
 * Type and country each swap rows. With Type 20 and CountryId 2, as in the tests, the property
 * gets the garden area and the energy certificate, but neither the apartment type nor the usage
 * status. Number() lets a type that is stored as a text match as well.
 */
function housingRows({ Type, CountryId }: PropertyRecord): Row[] {
  return [
    ['step2_room', 'Room', 'sleeping'],
    ['step2_livingroom', 'LivingRoom', 'living-room'],
    ['valuation_housing_bathroom', 'BathRoom', 'bathroom'],
    ['step2_gross_area', 'Area', 'plan'],
    ['step2_terras', 'ExtraArea', 'balcony', AREA],
    ['step2_building', 'Age', 'hourglass'],
    ['step2_floor_location', 'FloorNumber', 'elevator1'],
    ['step2_building_floor', 'FloorCount', 'condo'],
    ...when(!isIberian(CountryId), ['valuation_usage_status', one('UsageStatus', usageStatusList), 'contract']),
    ['valuation_structure_condition', one('StructureCondition', structureConditionList), 'brick'],
    ['step2_residential_type', one('Type', housingTypeList), 'house'],
    ['valuation_housing_heat', one('HeatType', heatingSystemList), 'heater'],
    ['step3_help_h4_view', many('Views', landscapeList), 'curtain'],
    ['valuation_housing_fronts', many('Faces', facadeList), 'fronts'],
    ['step3_poss_label', many('Possibilities', possibilityList), 'company'],
    Number(Type) === HousingType.Flat
      ? ['step2_residential_type2', one('ApartmentType', apartmentTypeList), 'appartment2']
      : ['garden_area', 'TotalOpenArea', 'trees', AREA],
    ...when(isIberian(CountryId), [
      'valuation_housing_enrg',
      one('EnergyCertificationType', energyCertificateList),
      'heater',
    ]),
  ];
}

/**
 * Plots and land share these rows. The second one is there only for a shared holding: areas 2 and
 * 8 give '2 / 8'.
 */
function deedRows({ IsShareHolding, OwnedShareArea, TotalShareArea }: PropertyRecord): Row[] {
  // These two words are keys into `t.locale`, not the text that is shown. In English they come out
  // as 'Yes' and 'No'.
  const answer = IsShareHolding ? 'Evet' : 'Hayır';
  // A missing answer is falsy too, so without this check it would be shown as a no. `false` and 0
  // are real answers.
  const isKnown = IsShareHolding !== null && IsShareHolding !== undefined;
  return [
    ['valuation_land_share', (_, t) => (isKnown ? t.locale[answer] : undefined), 'contract'],
    ...when(IsShareHolding, ['plot_share', () => [OwnedShareArea, TotalShareArea].join(' / '), 'contract']),
  ];
}

/**
 * A village plot gets no rows for the height, the floors and the two ratios. The other types get
 * all four, even where the record has no value for them.
 */
function plotRows(property: PropertyRecord): Row[] {
  return [
    ['valuation_types_th6', 'Area', 'plan-kopyas', AREA],
    ...when(
      Number(property.Type) !== PlotType.Village,
      ['valuation_land_hmax', 'HMax', 'appartment2', LENGTH],
      ['opp_maximum_floor', 'MaxFloor', 'company'],
      ['valuation_land_taks', 'TAKS', 'plans'],
      ['valuation_land_kaks', 'KAKS', 'fronts'],
    ),
    ['valuation_land_type', one('Type', plotTypeList), 'brick'],
    ['valuation_land_structure', one('StructuralConditions', structuralSituationList), 'floor-plan'],
    ...deedRows(property),
    ['valuation_housing_landscape', many('Views', landLandscapeList), 'curtain'],
    ['valuation_housing_facilities', many('Possibilities', plotPossibilitiesList), 'route1'],
  ];
}

/**
 * Only a vineyard has a row for its current crop. The unit of the area is `squareMeters` without
 * brackets, so the English label reads 'Area m²', unlike the labels that use AREA.
 */
function landRows(property: PropertyRecord): Row[] {
  return [
    ['valuation_field_type', one('Type', landTypeList), 'fence1'],
    ['valuation_land_area', 'Area', 'plan-kopyas', squareMeters],
    ['valuation_field_slope', one('Slope', landSlopeList), 'trees'],
    ['valuation_field_asphalt', 'DistanceToTheNearestAsphaltRoad', 'location1'],
    ['valuation_field_city', 'DistanceToTheNearestResidentialArea', 'location1'],
    ['valuation_field_water', 'DistanceToTheNearestWaterSupply', 'location1'],
    ...when(Number(property.Type) === LandType.Vineyard, [
      'valuation_filed_product_current',
      one('CurrentPeriodProductionType', landCropList),
      'balcony',
    ]),
    ...deedRows(property),
    ['valuation_housing_landscape', many('Views', landLandscapeList), 'route1'],
    ['valuation_housing_facilities', many('Possibilities', landPossibilityList), 'route1'],
  ];
}

type Table = (property: PropertyRecord, t: LanguageFile) => ImmovableDataRow[];

/**
 * Turns a function that declares rows into one that reads them. The rows are declared anew on each
 * call, because their conditions depend on the property that is passed.
 */
const tableOf =
  (rowsOf: (property: PropertyRecord) => Row[]): Table =>
  (property, t) =>
    readRows(rowsOf(property), property, t);

/**
 * These four don't check the category. A caller that uses one directly must already know the
 * property's kind.
 */
export const getImmovableDataHousing = tableOf(housingRows);
export const getImmovableDataCommercial = tableOf(commercialRows);
export const getImmovableDataPlot = tableOf(plotRows);
export const getImmovableDataLand = tableOf(landRows);

/**
 * The Record type makes the compiler demand a table for each PropertyKind, so a new kind can't be
 * forgotten here.
 */
const tables: Record<PropertyKind, Table> = {
  housing: getImmovableDataHousing,
  commercial: getImmovableDataCommercial,
  plot: getImmovableDataPlot,
  land: getImmovableDataLand,
};

/** A stored property's features in words. A category that the app doesn't know has none. */
export function getImmovableData(property: PropertyRecord, t: LanguageFile): ImmovableDataRow[] {
  // The category is checked before kindOfProperty is asked, so a table is looked up only for a
  // category in ValuationType. Category 9, for example, gives an empty list.
  const isKnown = Object.values(ValuationType).some((category) => category === categoryOf(property));
  return isKnown ? tables[kindOfProperty(property)](property, t) : [];
}
