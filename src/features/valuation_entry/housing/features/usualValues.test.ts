import type { CommonFeaturesAnswer } from '@/core/records/homesAtPoint';
import { files, Languages } from '@/locales';
import { createForm } from '../../form';
import { valuesOfFound, valuesOfOpening } from '../listingPrefill';
import { wizardMeasures } from '../measures';
import { type HousingWizardValues, newHousingValues } from '../values';
import { apartmentTypeOptions, facilityOptions, heatingOptions, viewOptions, withUsualValues } from './usualValues';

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

/** A wizard's form at a place where the service gives this answer for flats and for detached houses. */
function openForm(answer: CommonFeaturesAnswer | undefined = place) {
  const form = createForm<HousingWizardValues>(newHousingValues(), { complete: (given) => withUsualValues(given, t) });
  const moveTo = (next: CommonFeaturesAnswer | undefined) =>
    form.know('usual', { countryId: 1, answersByType: { 10: next, 20: next } });
  moveTo(answer);
  return { ...form, moveTo };
}

const codes = (options: { value: number }[]) => options.map(({ value }) => value);

describe('the homes around the place', () => {
  test('give the typical values and the usual choices, and narrow the options', () => {
    const values = openForm().get();

    // biome-ignore format: a table
    expect(values).toMatchObject({
      numberOfRooms: '3', numberOfHalls: '1', numberOfBathrooms: '2', grossArea: '100', buildingAge: '15',
      buildingFloors: '6', floorLocation: '0', apartmentType: 40, usageStatus: 30, structureCondition: 10,
      heatingSystem: 50, energyCertificate: 4, landscapes: [50], possibilities: [50, 90],
    });
    expect(codes(apartmentTypeOptions(t, values))).toEqual([20, 40]);
    expect(codes(viewOptions(t, values))).toEqual([30, 50, 80]);
    expect(codes(heatingOptions(t, values))).toEqual([20, 50, 60]);
    expect(codes(facilityOptions(t, values))).toEqual([50, 90, 110]);
  });

  test.each([
    [10, { numberOfRooms: '0', buildingFloors: '2', apartmentType: 10 }],
    [20, { numberOfRooms: '1', buildingFloors: '1', apartmentType: undefined }],
  ])('are stood in for by the least values of type %i when there is no answer', (housingType, least) => {
    const form = openForm();
    form.set({ housingType });
    form.moveTo(undefined);

    // biome-ignore format: a table
    expect(form.get()).toMatchObject({
      ...least, numberOfBathrooms: '1', grossArea: '20', buildingAge: '0', heatingSystem: 10, energyCertificate: 9,
      structureCondition: 20, floorLocation: '',
    });
    expect(facilityOptions(t, form.get())).toHaveLength(15);
  });

  test.each([[undefined], [[]], [occurring([999], [])]])(
    "leave the country's options on offer when they name %j",
    (named) => {
      const lists = { ApartmentTypes: named, Views: named, HeatingTypes: named, Possibilities: named };
      const values = openForm({ ...place, ...lists }).get();
      const offered = [apartmentTypeOptions, viewOptions, heatingOptions, facilityOptions].map((list) =>
        list(t, values),
      );

      expect(offered.map(({ length }) => length)).toEqual([5, 9, 12, 15]);
      expect(values).toMatchObject({ apartmentType: 10, heatingSystem: 10, landscapes: [], possibilities: [] });
    },
  );

  test('of one place leave nothing at the next, but what the user has entered', () => {
    const form = openForm({ ...place, IsDetachedHouse: true });
    expect(form.get().housingType).toBe(20);
    const entered = { buildingAge: '0', heatingSystem: 60, energyCertificate: 2, possibilities: [] };
    form.set(entered);
    form.moveTo({ Room: 2, Age: 2, ComparableArea: 75, HeatingTypes: occurring([], [90]) });

    const values = form.get();
    expect(values).toMatchObject({ ...entered, numberOfRooms: '2', grossArea: '75', landscapes: [], housingType: 10 });
    // The heating system that was chosen at the first place is still offered, so that the user can see and change it.
    expect(codes(heatingOptions(t, values))).toEqual([60, 90]);
  });

  test('leave a studio without rooms, and give them back to a flat of another type', () => {
    const form = openForm();
    form.know('usual', { countryId: 2, answersByType: { 10: place } });
    form.set({ numberOfBathrooms: '3', grossArea: '150', apartmentType: 70 });
    expect(form.get()).toMatchObject({ numberOfRooms: '0', numberOfBathrooms: '1' });
    expect(wizardMeasures('grossArea').warning?.(form.get(), t).text).toBeUndefined();

    form.set({ apartmentType: 10 });
    expect(form.get()).toMatchObject({ numberOfRooms: '3', numberOfBathrooms: '3' });
  });

  test('suggest an area for the room counts that they know, but not over a typed one', () => {
    const form = openForm();
    const areaFor = (numberOfRooms: string) => {
      form.set({ numberOfRooms });
      return form.get().grossArea;
    };
    expect(['2', '12', ''].map(areaFor)).toEqual(['75', '110', '110']);

    form.set({ grossArea: '640' });
    expect(areaFor('2')).toBe('640');
  });

  test.each([
    ['grossArea', { grossArea: '150' }, /^3 Room Warning: .* 80-120m² \. We/, [80, 120]],
    ['grossArea', { grossArea: '300', numberOfRooms: '4' }, /^Warning: .* 40-220 \. We/, [40, 220]],
    ['numberOfRooms', { numberOfRooms: '5' }, / 1-4 /, [1, 4]],
    ['buildingAge', { buildingAge: '50' }, / 5-40 /, [undefined, 90]],
    ['numberOfRooms', { numberOfRooms: '' }, /^$/, [1, 4]],
  ] as const)('warn of %s in %j', (name, entered, text, range) => {
    const warning = wizardMeasures(name).warning?.({ ...openForm().get(), ...entered }, t);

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
    housingType: 20, grossArea: '180', buildingFloors: '2', buildingAge: '5', heatingSystem: 60, landscapes: [50, 80],
    possibilities: [50], facades: [30], numberOfBathrooms: '2',
  };

  test.each([
    ['openingListing', valuesOfOpening],
    ['foundListing', valuesOfFound],
  ] as const)('as the %s wins over the place, which fills its gaps, and not over the user', (source, valuesOf) => {
    const form = openForm();
    form.set({ numberOfRooms: '9' });
    form.know(source, valuesOf(listing));
    expect(form.get()).toMatchObject({ ...listed, numberOfRooms: '9' });
  });

  test.each([
    [{ Age: 0, BuildYear: 1990 }, '0'],
    [{ BuildYear: thisYear }, '0'],
    [{ BuildYear: thisYear + 1 }, '0'],
    [{}, '15'],
  ])('with %j gives the age %s', (fields, age) => {
    const form = openForm();
    form.know('openingListing', valuesOfOpening(fields));
    expect(form.get().buildingAge).toBe(age);
  });
});
