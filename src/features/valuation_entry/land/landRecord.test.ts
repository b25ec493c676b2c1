import type { PropertyRecord } from '@/core/records/property';
import { files, Languages } from '@/locales';
import { editedPropertyFields } from '../edit/editedProperty';
import { newPropertyFields } from '../wizard/newProperty';
import { editedLandRecord, newLandRecord, storedLandValues } from './landRecord';
import { type LandValues, newLandValues } from './values';

const asSent = (body: object) => JSON.parse(JSON.stringify(body));

describe('new land', () => {
  const coordinate = { latitude: 39, longitude: 32 };
  const common = newPropertyFields({
    place: { coordinate, address: 'Polatlı', name: 'Yenice', countryId: 1 },
    creatorId: 'u',
    contactIds: [],
  });
  const sent = (values: Partial<LandValues>) =>
    asSent(newLandRecord({ ...newLandValues(), ...values }, { common, locale: 'tr-TR' }));

  test('sends 0 for an empty distance, and neither a slope nor a crop that nobody chose', () => {
    // biome-ignore format: a table
    expect(sent({})).toEqual({
      ...common, PropertyCategory: 3, Type: 230, Area: 10, StructuralConditions: 3, IsShareHolding: false,
      OwnedShareArea: 1, TotalShareArea: 1, DistanceToTheNearestAsphaltRoad: 0, DistanceToTheNearestResidentialArea: 0,
      DistanceToTheNearestWaterSupply: 0, Faces: [], Views: [], Possibilities: [], AdsCapabilities: null, Age: null,
      BathRoom: null, ExtraArea: null, FloorCount: null, FloorNumber: null, HeatType: null, LivingRoom: null, Room: null,
    });
  });

  test('reads a typed decimal comma and a detected decimal point alike', () => {
    expect(sent({ area: '1250.9', distanceAsphalt: '1.25', distanceWater: '0,4' })).toMatchObject({
      Area: 1250,
      DistanceToTheNearestAsphaltRoad: 1.25,
      DistanceToTheNearestWaterSupply: 0.4,
    });
  });
});

test.each<[Partial<PropertyRecord>, Partial<PropertyRecord>]>([
  [
    { Slope: 3, StructuralConditions: 1 },
    { Slope: 3, StructuralConditions: 1 },
  ],
  [{}, { Slope: 1, IsShareHolding: false, OwnedShareArea: 1, TotalShareArea: 1, PreviousPeriodProductionType: null }],
  [
    { PreviousPeriodProductionType: 200, TwoPeriodAgoProductionType: '600' },
    { PreviousPeriodProductionType: 200, TwoPeriodAgoProductionType: 600 },
  ],
  [{ Type: 235, CurrentPeriodProductionType: '300' }, { CurrentPeriodProductionType: 300 }],
  [
    { Type: 235, CurrentPeriodProductionType: 700, Slope: 4 },
    { CurrentPeriodProductionType: 700, Slope: 4 },
  ],
  [{ Type: 235 }, { CurrentPeriodProductionType: 100 }],
  [
    { Type: 225, CurrentPeriodProductionType: 300 },
    { Type: 225, CurrentPeriodProductionType: null },
  ],
  [
    { Area: 87.75, Possibilities: [195, 185, 250] },
    { Area: 87, Possibilities: [250, 195, 185] },
  ],
])('land stored with %j goes back with %j', (fields, expected) => {
  const stored: PropertyRecord = { Id: 3, Type: 230, ...fields };
  const context = { common: editedPropertyFields(stored, 'u'), stored, locale: 'tr-TR' };
  expect(editedLandRecord(storedLandValues(stored, files[Languages.En]), context)).toMatchObject(expected);
});
