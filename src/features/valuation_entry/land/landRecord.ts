import { parseLocaleNumber } from '@/core/format';
import { landLandscapeList, landPossibilityList } from '@/core/options';
import type { LandPropertyRecord, PropertyRecord } from '@/core/records/property';
import type { LanguageFile } from '@/locales';
import type { EditedPropertyContext } from '../edit/definition';
import { fieldText, storedCode, storedCodes, wholeNumber } from '../form';
import { storedDeed } from '../ground/deed';
import { groundFields, VACANT } from '../ground/groundValues';
import { limits } from '../limits';
import type { NewPropertyContext } from '../wizard/definition';
import { hasCrops, type LandValues } from './values';

/** The first codes of `landSlopeList` and of `landCropList`. */
const FLAT = 1;
const CEREAL = 100;

function landFields(values: LandValues, locale: string) {
  return {
    ...groundFields(values),
    Type: values.landType,
    Slope: values.slope,
    DistanceToTheNearestAsphaltRoad: parseLocaleNumber(values.distanceAsphalt, locale),
    DistanceToTheNearestResidentialArea: parseLocaleNumber(values.distanceSettlement, locale),
    DistanceToTheNearestWaterSupply: parseLocaleNumber(values.distanceWater, locale),
  };
}

export function newLandRecord(values: LandValues, { common, locale }: NewPropertyContext): LandPropertyRecord {
  return {
    ...common,
    ...landFields(values, locale),
    Area: wholeNumber(values.area, limits.land.area.min),
    CurrentPeriodProductionType: values.currentlyCultivatedCrop,
    StructuralConditions: VACANT,
  };
}

export interface StoredLandValues extends LandValues {
  /** No field shows these two crops. They are sent back as they were stored. */
  previousSeasonCultivatedCrop: number | undefined;
  twoPreviousSeasonCultivatedCrop: number | undefined;
}

/** The crop in the edit form. A vineyard or garden always has one: cereal, if none is given. Other land has none. */
export const cropOf = (landType: number | undefined, crop?: number) =>
  hasCrops({ landType }) ? (crop ?? CEREAL) : undefined;

export function storedLandValues(stored: PropertyRecord, t: LanguageFile): StoredLandValues {
  const landType = storedCode(stored.Type);

  return {
    ...storedDeed({ ...stored, IsShareHolding: stored.IsShareHolding ?? false }),
    landType,
    area: fieldText(stored.Area ?? 0),
    slope: storedCode(stored.Slope) ?? FLAT,
    distanceAsphalt: fieldText(stored.DistanceToTheNearestAsphaltRoad),
    distanceSettlement: fieldText(stored.DistanceToTheNearestResidentialArea),
    distanceWater: fieldText(stored.DistanceToTheNearestWaterSupply),
    currentlyCultivatedCrop: cropOf(landType, storedCode(stored.CurrentPeriodProductionType)),
    previousSeasonCultivatedCrop: storedCode(stored.PreviousPeriodProductionType),
    twoPreviousSeasonCultivatedCrop: storedCode(stored.TwoPeriodAgoProductionType),
    landscapes: storedCodes(landLandscapeList(t), stored.Views),
    possibilities: storedCodes(landPossibilityList(t), stored.Possibilities),
  };
}

export function editedLandRecord(values: StoredLandValues, context: EditedPropertyContext): LandPropertyRecord {
  const { common, stored, locale } = context;

  return {
    ...common,
    ...landFields(values, locale),
    Area: wholeNumber(values.area, null),
    CurrentPeriodProductionType: values.currentlyCultivatedCrop ?? null,
    PreviousPeriodProductionType: values.previousSeasonCultivatedCrop ?? null,
    TwoPeriodAgoProductionType: values.twoPreviousSeasonCultivatedCrop ?? null,
    SalesStatementDate: stored.SalesStatementDate,
    StructuralConditions: stored.StructuralConditions,
  };
}
