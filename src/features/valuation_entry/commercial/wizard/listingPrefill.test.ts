import { createForm } from '../../form';
import { type CommercialValues, newCommercialValues, withUnitType } from '../values';
import { valuesOfFound, valuesOfOpening } from './listingPrefill';

const newForm = () => createForm<CommercialValues>(newCommercialValues(), { complete: withUnitType });

test.each([
  [{ PropertyType: 'Büro & Ofis', PropertyTypeId: 10000214 }, [310, 120]],
  [{ PropertyType: 'Büro & Ofis', PropertyTypeId: 350 }, [350, 120]],
  [{ PropertyType: 'Büro & Ofis', Type: 350 }, [310, 120]],
  [{ PropertyType: 'Depo', Type: 350 }, [350, 120]],
  [{ PropertyType: 'Büfe', Type: 999 }, [340, 10]],
])('the listing %j opens the type and unit type %j', (listing, types) => {
  const form = newForm();
  form.know('openingListing', valuesOfOpening(listing));
  form.know('foundListing', valuesOfFound(listing));
  expect([form.get().commercialType, form.get().unitType]).toEqual(types);
});

test('the opening listing fills what it knows, and leaves what the user has entered', () => {
  const form = newForm();
  form.set({ numberOfRooms: '2', landscapes: [40] });
  const flags = { AttributeEstateHousing: true, AttributeParkingAreaOutdoor: true, AttributeParkingAreaIndoor: true };
  form.know('openingListing', valuesOfOpening({ ComparableArea: 90, Age: 0, Room: 7, ViewSea: true, ...flags }));

  const expected = {
    grossArea: '90',
    buildingAge: '0',
    numberOfRooms: '2',
    landscapes: [40],
    possibilities: [100, 90],
  };
  expect(form.get()).toMatchObject(expected);
});

test('an office keeps its unit type as a warehouse, and has it again after a look at the shops', () => {
  const form = newForm();
  form.set({ commercialType: 310, unitType: 140 });
  const unitTypes = [350, 340, 310].map((commercialType) => {
    form.set({ commercialType });
    return form.get().unitType;
  });
  expect(unitTypes).toEqual([140, 10, 140]);
});
