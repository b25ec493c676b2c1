/*
 * Describes every number field of a home in one table, so that the wizard and the edit form cannot
 * drift apart unnoticed. `wizardMeasures` and `editMeasures` each lay their own settings over the
 * common ones and return them by field name. Visibility and most bounds are functions of the
 * form's values, so they follow the country and the type of home as these change. The wizard's own
 * warnings judge what is typed, while those of the edit form judge the stored record.
 */
import { isIberian } from '@/core/options';
import type { PropertyRecord } from '@/core/records/property';
import { squareMeters } from '@/core/reference';
import { type NumberFieldSettings, wholeNumber } from '../form';
import { boundsOf, floorNumberBounds, limits } from '../limits';
import { boundsSeen, warnOfAge, warnOfArea, warnOfStored, warnOfTyped } from './unusual';
import { type HousingValues, isDetached, isFlat, isInTurkey, type Measure, STUDIO } from './values';

type Settings = NumberFieldSettings<HousingValues>;

/** The settings of a home's number fields, either in the wizard or in the edit form. */
export type Measures = (name: Measure) => Settings;

const { house } = limits;
/**
 * Returns a function, so that the type of home is read at each call and not once when the table is
 * built. Any type other than detached, even an unset one, gets the bounds for homes that are not
 * detached.
 */
const byType = (limit: Parameters<typeof boundsOf>[0]) => (values: HousingValues) =>
  boundsOf(limit, isDetached(values));

/**
 * An unset `apartmentType` does not count as a studio, so the room and bathroom fields stay
 * visible until a studio is chosen.
 */
const isStudio = ({ apartmentType }: HousingValues) => apartmentType === STUDIO;

interface Row {
  both: Settings;
  /**
   * Replaces the settings of the same name in `both`.
   */
  wizard?: Settings;
  /**
   * A function, because titles, bounds and warnings here can depend on the record being edited.
   */
  edit?: (stored: PropertyRecord) => Settings;
}

/** The settings of each number field, with the differences between the wizard and the edit form. */
const table: Record<Measure, Row> = {
  numberOfRooms: {
    both: { title: 'step2_helpers_to_h4', isRequired: true, bounds: byType(house.room) },
    wizard: { isShown: (values) => !isStudio(values), warning: warnOfTyped('numberOfRooms', 'Room') },
    // The wizard hides the rooms of a studio in every country, but the edit form does so only in
    // Spain and Portugal.
    edit: ({ Room }) => ({
      isShown: (values) => !isIberian(values.countryId) || !isStudio(values),
      warning: warnOfStored(Room, 'Room'),
    }),
  },
  numberOfHalls: {
    both: { bounds: byType(house.livingRoom) },
    wizard: { title: 'step2_livingroom', isRequired: true, isShown: isInTurkey },
    edit: () => ({
      title: 'valuation_housing_living',
      // Living rooms are not counted for flats in Spain and Portugal, so the field is hidden there.
      isShown: ({ countryId, apartmentType }) => !isIberian(countryId) || apartmentType === undefined,
    }),
  },
  numberOfBathrooms: {
    both: { bounds: byType(house.bathroom) },
    wizard: { title: 'step2_bathroom', isRequired: true, isShown: (values) => !isStudio(values) },
    edit: ({ BathRoom }) => ({
      title: 'valuation_housing_bathroom',
      isShown: (values) => !isIberian(values.countryId) || !isStudio(values),
      bounds: boundsSeen('BathRoom', BathRoom, byType(house.bathroom)),
    }),
  },
  grossArea: {
    both: { unit: squareMeters, bounds: byType(house.grossArea) },
    wizard: { title: 'step2_gross_info_h4', isRequired: true, amount: 5, warning: warnOfArea },
    // The record's `Area` is compared with the figures named `ComparableArea`. With a stored area
    // of 300 and a highest seen area of 200, the upper bound becomes 300, so the form can still be
    // confirmed.
    edit: ({ Area }) => ({
      title: 'valuation_housing_gross',
      bounds: boundsSeen('ComparableArea', Area, byType(house.grossArea)),
      warning: warnOfStored(Area, 'ComparableArea'),
    }),
  },
  terraceArea: {
    both: { unit: squareMeters, amount: 5, bounds: house.terrace },
    wizard: { title: (values) => (isInTurkey(values) ? 'step2_terras' : 'extra_area') },
    // The title follows the country of the stored record, whereas the wizard reads the country
    // from the form's values.
    edit: ({ CountryId }) => ({ title: isIberian(CountryId) ? 'extra_area' : 'valuation_housing_terrace' }),
  },
  totalOpenArea: {
    both: {
      title: 'garden_area',
      unit: squareMeters,
      amount: 5,
      isShown: isDetached,
      bounds: { min: 0, max: Number.MAX_SAFE_INTEGER },
    },
  },
  buildingAge: {
    both: { bounds: house.age },
    wizard: { title: 'step2_building', isRequired: true, warning: warnOfAge },
    edit: ({ Age }) => ({ title: 'valuation_housing_building', warning: warnOfStored(Age, 'Age') }),
  },
  buildingFloors: {
    both: { bounds: byType(house.floorCount) },
    wizard: {
      title: 'step2_building_floor',
      isRequired: true,
      warning: warnOfTyped('buildingFloors', 'FloorCount'),
    },
    edit: ({ FloorCount }) => ({
      title: 'valuation_housing_floor_number',
      warning: warnOfStored(FloorCount, 'FloorCount'),
    }),
  },
  floorLocation: {
    both: {
      title: 'step2_floor_location',
      isRequired: true,
      allowNegative: true,
      isShown: isFlat,
      // Depends on the floor count in the form, so the range moves when that field changes.
      bounds: ({ buildingFloors }) => floorNumberBounds(house.currentFloor, buildingFloors),
      // Only a floor above the count brings a text: 6 in a building of 5 does, 5 does not. `min`
      // and `max` are passed on in both cases.
      warning: ({ floorLocation, buildingFloors, commonFeatures }, t) => ({
        text:
          wholeNumber(floorLocation, 0) > wholeNumber(buildingFloors, 0)
            ? t.locale.not_bigger_than_floor_count
            : undefined,
        min: commonFeatures?.AbsoluteFloorNumberMin,
        max: commonFeatures?.AbsoluteFloorNumberMax,
      }),
    },
  },
};

/**
 * The later spread wins, and it replaces a setting as a whole. `totalOpenArea` has no settings of
 * its own here, and spreading `undefined` adds nothing.
 */
export const wizardMeasures: Measures = (name) => ({ ...table[name].both, ...table[name].wizard });

/**
 * Takes the record first, so that the result has the same shape as `wizardMeasures` and
 * `MeasureSections` can use either.
 */
export const editMeasures =
  (stored: PropertyRecord): Measures =>
  (name) => ({ ...table[name].both, ...table[name].edit?.(stored) });
