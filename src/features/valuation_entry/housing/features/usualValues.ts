import {
  apartmentTypeList,
  energyCertificateList,
  HousingType,
  heatingSystemList,
  IN_COMPLEX,
  landscapeList,
  possibilityList,
  type SelectOption,
  structureConditionList,
  VACANT_USAGE,
} from '@/core/options';
import type { CommonFeaturesAnswer, Occurrence } from '@/core/records/homesAtPoint';
import type { LanguageFile } from '@/locales';
import { codesOf, knownCode } from '../../form';
import { boundsOf, limits } from '../../limits';
import { type HousingValues, type HousingWizardValues, isFlat, STUDIO } from '../values';

const STANDARD_CONDITION = 20;
const ENERGY_CLASS_A_PLUS = 9;

/**
 * Each of these fields gets the value that is typical of the place. If none is known, it gets the lowest value that it
 * accepts.
 */
const typicalMeasures = [
  ['numberOfRooms', 'Room', limits.house.room],
  ['numberOfHalls', 'LivingRoom', limits.house.livingRoom],
  ['numberOfBathrooms', 'BathRoom', limits.house.bathroom],
  ['grossArea', 'ComparableArea', limits.house.grossArea],
  ['buildingAge', 'Age', limits.house.age],
  ['buildingFloors', 'FloorCount', limits.house.floorCount],
] as const;

const studioRooms = { numberOfRooms: '0', numberOfBathrooms: '1' };

type Options = SelectOption<number>[];
type Occurrences = Occurrence[] | null | undefined;
type Held = readonly (number | undefined)[];

/**
 * The options that occur at the place, or all options if none is known to occur there. An option that is chosen already
 * is always offered, so that it can be seen and taken back.
 */
function occurringOf(options: Options, occurrences: Occurrences, held: Held = []): Options {
  const occurs = ({ value }: SelectOption<number>) => occurrences?.some(({ Id }) => Id === value);
  return options.some(occurs) ? options.filter((option) => occurs(option) || held.includes(option.value)) : options;
}

export function apartmentTypeOptions(t: LanguageFile, values: HousingValues): Options {
  if (!isFlat(values)) return [];
  const { countryId, commonFeatures, apartmentType } = values;
  return occurringOf(apartmentTypeList(t, countryId), commonFeatures?.ApartmentTypes, [apartmentType]);
}

export const viewOptions = (t: LanguageFile, { countryId, commonFeatures, landscapes }: HousingValues) =>
  occurringOf(landscapeList(t, countryId), commonFeatures?.Views, landscapes);

export const heatingOptions = (t: LanguageFile, { countryId, commonFeatures, heatingSystem }: HousingValues) =>
  occurringOf(heatingSystemList(t, countryId), commonFeatures?.HeatingTypes, [heatingSystem]);

/** The facilities on offer. "In a complex" is not among them: the wizard adds it if the user has named a complex. */
export function facilityOptions(t: LanguageFile, { countryId, commonFeatures, possibilities }: HousingValues): Options {
  const options = possibilityList(t, countryId).filter(({ value }) => value !== IN_COMPLEX);
  return occurringOf(options, commonFeatures?.Possibilities, possibilities);
}

/** The codes of the options that are marked as usual at the place. */
function usualOf(
  options: Options,
  occurrences: Occurrences,
  isUsual: (value: Occurrence['Value']) => boolean = (value) => value === 1,
) {
  return codesOf(options).filter((code) => occurrences?.some(({ Id, Value }) => Id === code && isUsual(Value)));
}

/** What is usual at the place for homes with the form's room count. */
export function getRoomSpecificAreaInfo({
  numberOfRooms,
  commonFeatures,
}: Pick<HousingValues, 'numberOfRooms' | 'commonFeatures'>) {
  const rooms = Number.parseInt(numberOfRooms, 10);
  return rooms > 0 ? commonFeatures?.RoomSuggestions?.find(({ Room }) => Room === rooms) : undefined;
}

function typicalValues(answer: CommonFeaturesAnswer | undefined, given: Partial<HousingValues>, isHouse: boolean) {
  const measures = typicalMeasures.map(([name, field, limit]) => {
    return [name, String(Math.round(answer?.[field] || boundsOf(limit, isHouse).min))];
  });
  const typical: Record<(typeof typicalMeasures)[number][0], string> = Object.fromEntries(measures);
  const { numberOfRooms = typical.numberOfRooms } = given;
  const area = getRoomSpecificAreaInfo({ numberOfRooms, commonFeatures: answer })?.ComparableArea;
  return { ...typical, ...(area && { grossArea: String(Math.round(area)) }), ...(answer && { floorLocation: '0' }) };
}

/**
 * Adds what is usual at the place for a home of the given type and room count. If the service has not answered, the
 * lowest values and some default choices are used.
 */
export function withUsualValues(given: Partial<HousingWizardValues>, t: LanguageFile): Partial<HousingWizardValues> {
  const { countryId, answersByType } = given;
  const likelyType = answersByType?.[HousingType.Flat]?.IsDetachedHouse ? HousingType.Detached : HousingType.Flat;
  const housingType = given.housingType ?? likelyType;
  const isHouse = housingType === HousingType.Detached;
  const answer = answersByType?.[housingType] ?? undefined;

  const views = landscapeList(t, countryId);
  const facilities = possibilityList(t, countryId);
  const conditions = occurringOf(structureConditionList(t), answer?.StructureCondition);
  const heating = heatingSystemList(t, countryId);
  const apartmentTypes = isHouse ? [] : apartmentTypeList(t, countryId);
  const apartmentType =
    knownCode(apartmentTypes, given.apartmentType) ??
    usualOf(apartmentTypes, answer?.ApartmentTypes, (value) => value !== null && value !== undefined).at(-1) ??
    occurringOf(apartmentTypes, answer?.ApartmentTypes)[0]?.value;

  return {
    ...typicalValues(answer, given, isHouse),
    usageStatus: VACANT_USAGE,
    structureCondition:
      usualOf(conditions, answer?.StructureCondition).at(-1) ?? conditions[1]?.value ?? STANDARD_CONDITION,
    energyCertificate: knownCode(energyCertificateList(t), answer?.EnergyCertificationTypeId) ?? ENERGY_CLASS_A_PLUS,
    ...given,
    housingType,
    commonFeatures: answer,
    // A code that the country doesn't have would be sent without ever showing as chosen.
    landscapes: given.landscapes?.filter((code) => knownCode(views, code)) ?? usualOf(views, answer?.Views).slice(-1),
    possibilities:
      given.possibilities?.filter((code) => knownCode(facilities, code)) ??
      usualOf(facilities, answer?.Possibilities).filter((code) => code !== IN_COMPLEX),
    heatingSystem:
      knownCode(heating, given.heatingSystem) ??
      usualOf(heating, answer?.HeatingTypes).at(-1) ??
      occurringOf(heating, answer?.HeatingTypes)[0]?.value,
    apartmentType,
    // The form asks for neither in a studio. What is usual at the place, or was entered before, is that of other flats.
    ...(apartmentType === STUDIO && studioRooms),
  };
}
