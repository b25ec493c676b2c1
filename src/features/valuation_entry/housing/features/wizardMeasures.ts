import type { UsualFigure } from '@/core/records/homesAtPoint';
import { squareMeters } from '@/core/reference';
import type { LanguageFile } from '@/locales';
import type { Warning } from '../../form';
import { type Measures, measures, rangeWarning, unusualText, usualRange } from '../measures';
import { type HousingValues, isInTurkey, type Measure, STUDIO } from '../values';
import { getRoomSpecificAreaInfo } from './usualValues';

const hasRooms = ({ apartmentType }: HousingValues) => apartmentType !== STUDIO;

function warningOf(name: Measure, figure: UsualFigure) {
  return (values: HousingValues, t: LanguageFile): Warning => ({
    text: unusualText(Number.parseInt(values[name], 10), figure, values.commonFeatures, t),
    ...usualRange(figure, values.commonFeatures),
  });
}

/** The range for the room count wins over that of all homes. */
function grossAreaWarning(values: HousingValues, t: LanguageFile): Warning {
  const general = warningOf('grossArea', 'ComparableArea')(values, t);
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

/** It names the usual range, but shows only beyond the widest one. */
function ageWarning(values: HousingValues, t: LanguageFile): Warning {
  const { AbsoluteAgeMin: min, AbsoluteAgeMax: max } = values.commonFeatures ?? {};
  return { ...warningOf('buildingAge', 'Age')(values, t), min, max };
}

export const wizardMeasures: Measures = {
  ...measures,
  numberOfRooms: { ...measures.numberOfRooms, isShown: hasRooms, warning: warningOf('numberOfRooms', 'Room') },
  numberOfHalls: { ...measures.numberOfHalls, title: 'step2_livingroom', isRequired: true, isShown: isInTurkey },
  numberOfBathrooms: { ...measures.numberOfBathrooms, title: 'step2_bathroom', isRequired: true, isShown: hasRooms },
  grossArea: {
    ...measures.grossArea,
    title: 'step2_gross_info_h4',
    isRequired: true,
    amount: 5,
    warning: grossAreaWarning,
  },
  terraceArea: { ...measures.terraceArea, title: (values) => (isInTurkey(values) ? 'step2_terras' : 'extra_area') },
  buildingAge: { ...measures.buildingAge, title: 'step2_building', isRequired: true, warning: ageWarning },
  buildingFloors: {
    ...measures.buildingFloors,
    title: 'step2_building_floor',
    isRequired: true,
    warning: warningOf('buildingFloors', 'FloorCount'),
  },
};
