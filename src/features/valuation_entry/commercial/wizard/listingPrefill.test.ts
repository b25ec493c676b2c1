import { createForm } from '../../form';
import { newCommercialValues, setCommercialType } from '../values';
import { fillFromFoundListing, fillFromRouteListing, guessTypeFromListing } from './listingPrefill';

const newForm = () => createForm(newCommercialValues());

test.each([
  [{ PropertyType: 'Büro & Ofis', PropertyTypeId: 10000214 }, [310, 120]],
  [{ PropertyType: 'Büro & Ofis', PropertyTypeId: 350 }, [350, 120]],
  [{ PropertyType: 'Büro & Ofis', Type: 350 }, [310, 120]],
  [{ PropertyType: 'Depo', Type: 350 }, [350, 120]],
  [{ PropertyType: 'Büfe', Type: 999 }, [340, 10]],
])('the listing %j opens the type and unit type %j', (listing, types) => {
  const form = newForm();
  for (const fill of [guessTypeFromListing, fillFromFoundListing, fillFromRouteListing]) fill(form, listing);
  expect([form.get().commercialType, form.get().unitType]).toEqual(types);
});

test('the opening listing replaces what it knows and leaves the rest', () => {
  const form = newForm();
  form.set({ grossArea: '50', numberOfHalls: '2', landscapes: [40] });
  const flags = { AttributeEstateHousing: true, AttributeParkingAreaOutdoor: true, AttributeParkingAreaIndoor: true };
  fillFromRouteListing(form, { ComparableArea: 90, Age: 0, ...flags });

  const expected = {
    grossArea: '90',
    buildingAge: '0',
    numberOfHalls: '2',
    landscapes: [40],
    possibilities: [100, 90],
  };
  expect(form.get()).toMatchObject(expected);
});

test.each([
  [
    ['0', '1'],
    ['4', '9'],
  ],
  [
    ['2', '5'],
    ['2', '5'],
  ],
])('a found listing turns the floor and floor count %j into %j', ([floorLocation = '', floorCount = ''], floors) => {
  const form = newForm();
  form.set({ floorLocation, floorCount });
  fillFromFoundListing(form, { FloorNumber: 4, FloorCount: 9 });
  expect([form.get().floorLocation, form.get().floorCount]).toEqual(floors);
});

test('an office keeps its unit type as a warehouse, and loses it as a shop', () => {
  const form = newForm();
  form.set({ commercialType: 310, unitType: 140 });
  setCommercialType(form, 350);
  expect(form.get().unitType).toBe(140);
  setCommercialType(form, 340);
  expect(form.get().unitType).toBe(10);
});
