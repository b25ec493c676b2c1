import { isIberian } from '@/core/options';
import type { SeenFigure, UsualFigure } from '@/core/records/homesAtPoint';
import type { PropertyRecord } from '@/core/records/property';
import type { LanguageFile } from '@/locales';
import type { Warning } from '../../form';
import type { Bounds } from '../../limits';
import { type Measures, measures, unusualText, usualRange } from '../measures';
import { type HousingValues, STUDIO } from '../values';

const hasRooms = ({ countryId, apartmentType }: HousingValues) => !isIberian(countryId) || apartmentType !== STUDIO;

/** Spanish and Portuguese flats count no living rooms. */
const hasLivingRooms = ({ countryId, apartmentType }: HousingValues) =>
  !isIberian(countryId) || apartmentType === undefined;

/** The widest range seen at the place, where the service knows it. The home's own value can always be confirmed. */
function boundsSeen(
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

/** Only a field whose stored value is unusual can show a warning, whatever is typed later. */
function warningOf(storedValue: number | null | undefined, figure: UsualFigure) {
  return ({ commonFeatures }: HousingValues, t: LanguageFile): Warning => ({
    text: unusualText(storedValue ?? 0, figure, commonFeatures, t),
    ...usualRange(figure, commonFeatures),
  });
}

export function editMeasures({ Room, BathRoom, Area, Age, FloorCount, CountryId }: PropertyRecord): Measures {
  return {
    ...measures,
    numberOfRooms: { ...measures.numberOfRooms, isShown: hasRooms, warning: warningOf(Room, 'Room') },
    numberOfHalls: { ...measures.numberOfHalls, title: 'valuation_housing_living', isShown: hasLivingRooms },
    numberOfBathrooms: {
      title: 'valuation_housing_bathroom',
      isShown: hasRooms,
      bounds: boundsSeen('BathRoom', BathRoom, measures.numberOfBathrooms.bounds),
    },
    grossArea: {
      ...measures.grossArea,
      title: 'valuation_housing_gross',
      bounds: boundsSeen('ComparableArea', Area, measures.grossArea.bounds),
      warning: warningOf(Area, 'ComparableArea'),
    },
    terraceArea: { ...measures.terraceArea, title: isIberian(CountryId) ? 'extra_area' : 'valuation_housing_terrace' },
    buildingAge: { ...measures.buildingAge, title: 'valuation_housing_building', warning: warningOf(Age, 'Age') },
    buildingFloors: {
      ...measures.buildingFloors,
      title: 'valuation_housing_floor_number',
      warning: warningOf(FloorCount, 'FloorCount'),
    },
  };
}
