import type { CommonFeaturesAnswer, SeenFigure, UsualFigure } from '@/core/records/homesAtPoint';
import { squareMeters } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import type { Warning } from '../form';
import type { Bounds } from '../limits';
import { getRoomSpecificAreaInfo } from './features/usualValues';
import type { HousingValues, Measure } from './values';

// Warnings for figures that are unusual among the homes around the place.

function rangeWarning(t: LanguageFile, range: string): string {
  return `${t.locale.step_value_limit_warning1} ${range} ${t.locale.step_value_limit_warning2}`;
}

/**
 * The warning for a value outside the usual range. Its text names the lowest and the highest usual value, so there is
 * no text unless both are known. The warning's `min` and `max` are the same two values. If one of them is not known,
 * the lowest or the highest value that was seen at the place is used instead.
 */
function warningFor(
  value: number,
  figure: UsualFigure,
  answer: CommonFeaturesAnswer | undefined,
  t: LanguageFile,
): Warning {
  const [min, max] = [answer?.[`${figure}Min`], answer?.[`${figure}Max`]];
  return {
    text: min && max && (value < min || value > max) ? rangeWarning(t, `${min}-${max}`) : undefined,
    min: min || answer?.[`Absolute${figure}Min`],
    max: max || answer?.[`Absolute${figure}Max`],
  };
}

/** Warns if the value that is being typed is unusual. */
export const warnOfTyped = (name: Measure, figure: UsualFigure) => (values: HousingValues, t: LanguageFile) =>
  warningFor(Number.parseInt(values[name], 10), figure, values.commonFeatures, t);

/**
 * Warns of a typed value outside the usual range, but only if the stored value was outside it too. If the stored value
 * is usual, no typed value brings a warning.
 */
export const warnOfStored =
  (stored: number | null | undefined, figure: UsualFigure) =>
  ({ commonFeatures }: HousingValues, t: LanguageFile) =>
    warningFor(stored ?? 0, figure, commonFeatures, t);

/** If the range for homes with the same room count is known, it is used instead of the range for all homes. */
export function warnOfArea(values: HousingValues, t: LanguageFile): Warning {
  const general = warnOfTyped('grossArea', 'ComparableArea')(values, t);
  const { ComparableAreaMin: min, ComparableAreaMax: max } = getRoomSpecificAreaInfo(values) ?? {};
  const area = Number.parseInt(values.grossArea, 10);
  const isUnusualForRooms = area > 0 && min && max && (area < min || area > max);
  const rooms = `${values.numberOfRooms} ${t.locale.proDetailsRoom}`;

  return {
    text: isUnusualForRooms ? `${rooms} ${rangeWarning(t, `${min}-${max}${squareMeters}`)}` : general.text,
    min: min || general.min,
    max: max || general.max,
  };
}

/** The warning names the usual range, but is shown only for an age that lies outside the range of all known homes. */
export function warnOfAge(values: HousingValues, t: LanguageFile): Warning {
  const { AbsoluteAgeMin: min, AbsoluteAgeMax: max } = values.commonFeatures ?? {};
  return { ...warnOfTyped('buildingAge', 'Age')(values, t), min, max };
}

/**
 * The bounds of a field are the lowest and the highest value known at the place, if the service sends them. They also
 * include the stored value, unless that is 0, so that the user can confirm the form without changing it.
 */
export function boundsSeen(
  figure: SeenFigure,
  stored: number | null | undefined,
  otherwise: (values: HousingValues) => Bounds,
) {
  return (values: HousingValues): Bounds => {
    const { min = 0, max = Infinity } = otherwise(values);
    return {
      min: Math.min(values.commonFeatures?.[`Absolute${figure}Min`] || min, stored || Infinity),
      max: Math.max(values.commonFeatures?.[`Absolute${figure}Max`] || max, stored || 0),
    };
  };
}
