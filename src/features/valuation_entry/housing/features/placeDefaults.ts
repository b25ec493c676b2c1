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
import { codesOf, type Form, knownCode } from '../../form';
import { boundsOf, limits } from '../../limits';
import { type HousingValues, type HousingWizardValues, isDetached, isFlat, type Measure } from '../values';

type WizardForm = Form<HousingWizardValues>;
type Answer = CommonFeaturesAnswer | undefined;

const STANDARD_CONDITION = 20;
const ENERGY_CLASS_A_PLUS = 9;

/** Each of these takes the place's typical value, or its least one. */
const typicalMeasures = [
  ['numberOfRooms', 'Room', limits.house.room],
  ['numberOfHalls', 'LivingRoom', limits.house.livingRoom],
  ['numberOfBathrooms', 'BathRoom', limits.house.bathroom],
  ['grossArea', 'ComparableArea', limits.house.grossArea],
  ['buildingAge', 'Age', limits.house.age],
  ['buildingFloors', 'FloorCount', limits.house.floorCount],
] as const;

/** Empty, a 0 that this type can't have, or a least value that nobody meant. */
function isOpen(form: WizardForm, name: Measure, least: number): boolean {
  const text = form.get()[name];
  if (text === '' || (text === '0' && least > 0)) return true;
  return text === String(least) && !form.isSet(name);
}

function fillMeasures(form: WizardForm, answer: Answer) {
  for (const [name, field, limit] of typicalMeasures) {
    const { min } = boundsOf(limit, isDetached(form.get()));
    if (isOpen(form, name, min)) form.setDefaults({ [name]: String(Math.round(answer?.[field] || min)) });
  }
  if (answer && form.get().floorLocation === '') form.setDefaults({ floorLocation: '0' });
}

type Occurrences = Occurrence[] | null | undefined;

/** The options that occur at the place; all of them where it names none, or there would be nothing to choose. */
function occurringOf(options: SelectOption<number>[], occurrences: Occurrences): SelectOption<number>[] {
  const occurring = options.filter(({ value }) => occurrences?.some(({ Id }) => Id === value));
  return occurring.length > 0 ? occurring : options;
}

/** The options on offer, and those marked as usual at the place. */
function narrowed(options: SelectOption<number>[], occurrences: Occurrences) {
  const offered = codesOf(occurringOf(options, occurrences));
  return { offered, usual: offered.filter((code) => occurrences?.some(({ Id, Value }) => Id === code && Value === 1)) };
}

function fillChoices(form: WizardForm, answer: Answer, t: LanguageFile) {
  const held = form.get();
  const facilityOptions = possibilityList(t, held.countryId).filter(({ value }) => value !== IN_COMPLEX);
  const views = narrowed(landscapeList(t, held.countryId), answer?.Views);
  const heating = narrowed(heatingSystemList(t, held.countryId), answer?.HeatingTypes);
  const facilities = narrowed(facilityOptions, answer?.Possibilities);
  const conditions = narrowed(structureConditionList(t), answer?.StructureCondition);
  const certificate = answer?.EnergyCertificationTypeId;

  form.setDefaults({
    landscapesData: views.offered,
    heatingSystemData: heating.offered,
    possibilitiesData: facilities.offered,
  });
  form.suggest({
    usageStatus: VACANT_USAGE,
    structureCondition: conditions.usual.at(-1) ?? conditions.offered[1] ?? STANDARD_CONDITION,
    ...(held.landscapes.length === 0 && { landscapes: views.usual.slice(-1) }),
    ...(held.possibilities.length === 0 && { possibilities: facilities.usual }),
    ...((certificate || !answer) && {
      energyCertificate: knownCode(energyCertificateList(t), certificate) ?? ENERGY_CLASS_A_PLUS,
    }),
  });

  // A heating system that the place doesn't offer would be sent without ever showing as chosen.
  if (!form.isSet('heatingSystem') || !heating.offered.some((code) => code === held.heatingSystem)) {
    form.setDefaults({ heatingSystem: heating.usual.at(-1) ?? heating.offered[0] });
  }
}

export function apartmentTypeOptions(t: LanguageFile, values: HousingValues): SelectOption<number>[] {
  return isFlat(values)
    ? occurringOf(apartmentTypeList(t, values.countryId), values.commonFeatures?.ApartmentTypes)
    : [];
}

function settleApartmentType(form: WizardForm, t: LanguageFile) {
  const values = form.get();
  const offered = codesOf(apartmentTypeOptions(t, values));
  if (offered.some((code) => code === values.apartmentType)) return;

  const marked = values.commonFeatures?.ApartmentTypes?.filter(({ Value }) => Value !== null && Value !== undefined);
  const usual = offered.filter((code) => marked?.some(({ Id }) => Id === code));
  form.setDefaults({ apartmentType: usual.at(-1) ?? offered[0] });
}

/** What the place says of homes with the form's room count. */
export function getRoomSpecificAreaInfo({ numberOfRooms, commonFeatures }: HousingValues) {
  const rooms = Number.parseInt(numberOfRooms, 10);
  return rooms > 0 ? commonFeatures?.RoomSuggestions?.find(({ Room }) => Room === rooms) : undefined;
}

/** Puts the gross area that is typical of the room count, over a typed one too. */
export function followRoomCount(form: Form<HousingValues>): void {
  const area = getRoomSpecificAreaInfo(form.get())?.ComparableArea ?? 0;
  if (area > 0) form.setDefaults({ grossArea: String(Math.round(area)) });
}

/**
 * Narrows the options to the place and fills in what is typical there, for the form's housing type. Without an answer
 * the least values and the country's whole lists stand in. What somebody has set stays.
 */
export function applyCommonFeatures(form: WizardForm, answer: Answer, t: LanguageFile): void {
  const isFirstAnswer = !form.get().commonFeatures;

  fillMeasures(form, answer);
  fillChoices(form, answer, t);
  if (answer) form.setDefaults({ commonFeatures: answer });
  if (isFirstAnswer && answer?.IsDetachedHouse) form.suggest({ housingType: HousingType.Detached });
  settleApartmentType(form, t);
  if (!form.isSet('grossArea')) followRoomCount(form);
}
