import type { CommonFeaturesAnswer, UsualFigure } from '@/core/records/homesAtPoint';
import { squareMeters } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import { type NumberFieldSettings, wholeNumber } from '../form';
import { boundsOf, floorNumberBounds, limits } from '../limits';
import { type HousingValues, isDetached, isFlat, type Measure } from './values';

/** The settings of a home's number fields. */
export type Measures = Record<Measure, NumberFieldSettings<HousingValues>>;

const { house } = limits;

const byType = (limit: Parameters<typeof boundsOf>[0]) => (values: HousingValues) =>
  boundsOf(limit, isDetached(values));

/** What the wizard and the edit form agree on. Each adds its own titles, marks and warnings. */
export const measures = {
  numberOfRooms: { title: 'step2_helpers_to_h4', isRequired: true, bounds: byType(house.room) },
  numberOfHalls: { bounds: byType(house.livingRoom) },
  numberOfBathrooms: { bounds: byType(house.bathroom) },
  grossArea: { unit: squareMeters, bounds: byType(house.grossArea) },
  terraceArea: { unit: squareMeters, amount: 5, bounds: house.terrace },
  totalOpenArea: {
    title: 'garden_area',
    unit: squareMeters,
    amount: 5,
    isShown: isDetached,
    bounds: { min: 0, max: Number.MAX_SAFE_INTEGER },
  },
  buildingAge: { bounds: house.age },
  buildingFloors: { bounds: byType(house.floorCount) },
  floorLocation: {
    title: 'step2_floor_location',
    isRequired: true,
    allowNegative: true,
    isShown: isFlat,
    bounds: ({ buildingFloors }) => floorNumberBounds(house.currentFloor, buildingFloors),
    warning: ({ floorLocation, buildingFloors, commonFeatures }, t) => ({
      text:
        wholeNumber(floorLocation, 0) > wholeNumber(buildingFloors, 0)
          ? t.locale.not_bigger_than_floor_count
          : undefined,
      min: commonFeatures?.AbsoluteFloorNumberMin,
      max: commonFeatures?.AbsoluteFloorNumberMax,
    }),
  },
} satisfies Measures;

export function rangeWarning(t: LanguageFile, range: string): string {
  return `${t.locale.step_value_limit_warning1} ${range} ${t.locale.step_value_limit_warning2}`;
}

/** The warning for a value outside the usual range of the place. Nothing unless both its ends are known. */
export function unusualText(
  value: number,
  figure: UsualFigure,
  answer: CommonFeaturesAnswer | undefined,
  t: LanguageFile,
) {
  const [min, max] = [answer?.[`${figure}Min`], answer?.[`${figure}Max`]];
  return min && max && (value < min || value > max) ? rangeWarning(t, `${min}-${max}`) : undefined;
}

/** The usual range, with the widest one seen in place of an unknown end. */
export function usualRange(figure: UsualFigure, answer: CommonFeaturesAnswer | undefined) {
  return {
    min: answer?.[`${figure}Min`] || answer?.[`Absolute${figure}Min`],
    max: answer?.[`${figure}Max`] || answer?.[`Absolute${figure}Max`],
  };
}
