import type { CommonFeaturesAnswer } from '@/core/records/homesAtPoint';
import { files, Languages } from '@/locales';
import { createForm } from '../../form';
import { fillFromFoundListing, fillFromRouteListing } from '../listingPrefill';
import { type HousingWizardValues, newHousingValues } from '../values';
import { apartmentTypeOptions, applyCommonFeatures, followRoomCount } from './placeDefaults';
import { wizardMeasures } from './wizardMeasures';

const t = files[Languages.En];
const occurring = (usual: number[], others: number[]) => [
  ...usual.map((Id) => ({ Id, Value: 1 })),
  ...others.map((Id) => ({ Id, Value: null })),
];

// biome-ignore format: a table
const place: CommonFeaturesAnswer = {
  Room: 3, LivingRoom: 1, BathRoom: 2, ComparableArea: 110, Age: 15, FloorCount: 6, EnergyCertificationTypeId: 4,
  RoomMin: 1, RoomMax: 4, ComparableAreaMin: 40, ComparableAreaMax: 220, AgeMin: 5, AgeMax: 40, AbsoluteAgeMax: 90,
  Views: occurring([50, 30], [80]),
  HeatingTypes: occurring([50], [20, 60]),
  Possibilities: occurring([90, 20, 50], [110]),
  StructureCondition: occurring([10], [20, 30]),
  ApartmentTypes: occurring([40], [20]),
  RoomSuggestions: [
    { Room: 2, ComparableArea: 74.6 },
    { Room: 3, ComparableArea: 100, ComparableAreaMin: 80, ComparableAreaMax: 120 },
  ],
};

const newForm = (values: Partial<HousingWizardValues> = {}) =>
  createForm<HousingWizardValues>({ ...newHousingValues(), countryId: 1, ...values });

/** As the page does it: at once without an answer, and again when that has come. */
function show(form: ReturnType<typeof newForm>, answer: CommonFeaturesAnswer | undefined) {
  applyCommonFeatures(form, undefined, t);
  applyCommonFeatures(form, answer, t);
  return form.get();
}

describe('the homes around the point', () => {
  test('give the typical values and the usual choices, and narrow the later steps', () => {
    const values = show(newForm(), place);

    // biome-ignore format: a table
    expect(values).toMatchObject({
      numberOfRooms: '3', numberOfHalls: '1', numberOfBathrooms: '2', grossArea: '100', buildingAge: '15',
      buildingFloors: '6', floorLocation: '0', apartmentType: 40, usageStatus: 30, structureCondition: 10,
      heatingSystem: 50, energyCertificate: 4, landscapes: [50], possibilities: [50, 90],
      landscapesData: [30, 50, 80], heatingSystemData: [20, 50, 60], possibilitiesData: [50, 90, 110],
    });
    expect(apartmentTypeOptions(t, values).map(({ value }) => value)).toEqual([20, 40]);
  });

  test.each([
    [10, { numberOfRooms: '0', buildingFloors: '2', apartmentType: 10 }],
    [20, { numberOfRooms: '1', buildingFloors: '1', apartmentType: undefined }],
  ])('are stood in for by the least values of type %i when there is no answer', (housingType, least) => {
    const values = show(newForm({ housingType }), undefined);

    expect(values).toMatchObject({ ...least, numberOfBathrooms: '1', grossArea: '20', buildingAge: '0' });
    expect(values).toMatchObject({
      heatingSystem: 10,
      energyCertificate: 9,
      structureCondition: 20,
      floorLocation: '',
    });
    expect(values.possibilitiesData).toHaveLength(15);
  });

  test.each([[undefined], [[]], [occurring([999], [])]])(
    "leave the country's options on offer when they name %j",
    (named) => {
      const lists = { ApartmentTypes: named, Views: named, HeatingTypes: named, Possibilities: named };
      const values = show(newForm(), { ...place, ...lists });

      expect(apartmentTypeOptions(t, values)).toHaveLength(5);
      expect([values.landscapesData.length, values.heatingSystemData.length, values.possibilitiesData.length]).toEqual([
        9, 12, 15,
      ]);
      expect(values).toMatchObject({ apartmentType: 10, heatingSystem: 10, landscapes: [], possibilities: [] });
    },
  );

  test('never replace what somebody has set, even a least value or an emptied choice', () => {
    const form = newForm();
    show(form, place);
    const entered = { grossArea: '133', buildingAge: '0', heatingSystem: 60, energyCertificate: 2, landscapes: [] };
    form.set(entered);

    expect(show(form, place)).toMatchObject(entered);
    expect(show(form, { ...place, HeatingTypes: occurring([], [90]) }).heatingSystem).toBe(90);
  });

  test('turn the flat into a house only with the first answer, and not against a choice', () => {
    const countryside = { ...place, IsDetachedHouse: true };
    const [moved, chosen] = [newForm(), newForm()];
    show(moved, place);
    chosen.set({ housingType: 10 });

    expect(show(newForm(), countryside)).toMatchObject({ housingType: 20, apartmentType: undefined });
    expect(show(moved, countryside).housingType).toBe(10);
    expect(show(chosen, countryside).housingType).toBe(10);
  });

  test('suggest an area for each new room count that they know', () => {
    const form = newForm();
    show(form, place);
    const areaAfter = (numberOfRooms: string) => {
      form.set({ grossArea: '133', numberOfRooms });
      followRoomCount(form);
      return form.get().grossArea;
    };

    expect(['2', '5', ''].map(areaAfter)).toEqual(['75', '133', '133']);
  });

  test.each([
    ['grossArea', { grossArea: '150' }, /^3 Room Count Warning: .* 80-120m² \. We/, [80, 120]],
    ['grossArea', { grossArea: '300', numberOfRooms: '4' }, /^Warning: .* 40-220 \. We/, [40, 220]],
    ['numberOfRooms', { numberOfRooms: '5' }, / 1-4 /, [1, 4]],
    ['buildingAge', { buildingAge: '50' }, / 5-40 /, [undefined, 90]],
    ['numberOfRooms', { numberOfRooms: '' }, /^$/, [1, 4]],
  ] as const)('warn of %s in %j', (name, entered, text, range) => {
    const warning = wizardMeasures[name].warning?.({ ...show(newForm(), place), ...entered }, t);

    expect(warning?.text ?? '').toMatch(text);
    expect([warning?.min, warning?.max]).toEqual(range);
  });
});

describe('a listing', () => {
  const thisYear = new Date().getFullYear();
  // biome-ignore format: a table
  const listing = {
    PropertyTypeId: 1, Room: 4, Area: 180, FloorCount: 2, BuildYear: thisYear - 5, HeatType: 60,
    ViewSea: true, ViewCity: true, ViewLake: false, FrontageEast: true, AttributeElevator: true,
  };
  // biome-ignore format: a table
  const listed = {
    housingType: 20, numberOfRooms: '4', grossArea: '180', buildingFloors: '2', buildingAge: '5', heatingSystem: 60,
    landscapes: [50, 80], possibilities: [50],
  };

  test('that opened the wizard wins over the place, which fills its gaps', () => {
    const form = newForm();
    form.set({ numberOfRooms: '9' });
    fillFromRouteListing(form, listing);

    expect(show(form, place)).toMatchObject({ ...listed, facades: [30], numberOfBathrooms: '2' });
  });

  test('that was found at the point wins over the place, but not over the user', () => {
    const form = newForm();
    show(form, place);
    form.set({ numberOfRooms: '9', heatingSystem: 20 });
    fillFromFoundListing(form, listing, t);

    expect(show(form, place)).toMatchObject({ ...listed, numberOfRooms: '9', heatingSystem: 20 });
  });

  test.each([
    [{ Age: 0, BuildYear: 1990 }, '0'],
    [{ BuildYear: thisYear }, ''],
    [{}, '7'],
  ])('with %j leaves the age at %j', (fields, age) => {
    const form = newForm({ buildingAge: '7' });
    fillFromRouteListing(form, fields);
    expect(form.get().buildingAge).toBe(age);
  });
});
