import type { PropertyRecord } from '@/core/records/property';
import { files, Languages } from '@/locales';
import { editedPropertyFields } from '../edit/editedProperty';
import { newPropertyFields } from '../wizard/newProperty';
import { editedCommercialRecord, newCommercialRecord } from './commercialRecord';
import { areaCards } from './sections/areaCards';
import { storedCommercialValues } from './storedValues';
import { type CommercialValues, newCommercialValues } from './values';

const t = files[Languages.En];
const locale = 'tr-TR';
const asSent = (body: object) => JSON.parse(JSON.stringify(body));

const coordinate = { latitude: 41, longitude: 29 };
const common = newPropertyFields({
  place: { coordinate, address: 'Moda 1', name: 'Moda', countryId: 1 },
  creatorId: 'u',
  contactIds: [5],
});
const created = (values: Partial<CommercialValues>) =>
  asSent(newCommercialRecord({ ...newCommercialValues(), ...values }, { common, locale }));

function edited(fields: Partial<PropertyRecord>, changes: Partial<CommercialValues> = {}) {
  const stored = { ...fields, Id: 3 };
  const context = { common: editedPropertyFields(stored, 'u'), stored, locale };
  return asSent(editedCommercialRecord({ ...storedCommercialValues(stored, t), ...changes }, context));
}

describe('a new property', () => {
  test('sends an empty field as 0, and null for what its type lacks', () => {
    // biome-ignore format: a table
    expect(created({ heatingSystem: 50, entryHeight: '4', warehouseOfficeArea: '30', possibilities: [360] })).toEqual({
      ...common, PropertyCategory: 2, Type: 340, UnitType: 10, SubType: null, PropertyFloorType: 10, StreetLevel: 10,
      PropertyPlaceFeature: 10, RoadType: 10, SeaRelationType: 30, AdsCapabilities: null, Area: 0, Room: 0,
      LivingRoom: 0, BathRoom: 1, Age: 0, FloorCount: 0, FloorNumber: 0, GroundFloorClosedArea: null, Entresol: 0,
      FloorAreasAboveTheEnterance: 0, GroundFloorArea: 0, StoreArea: 0, IndoorParkingArea: 0,
      ClosedAreaExceptMainBuilding: 0, OpenFloorTerraceArea: 0, OutdoorParkingArea: 0, OpenWorkArea: 0, ExtraArea: 0,
      WarehouseStoreArea: 0, WarehouseOfficeArea: null, EntryHeight: null, SideCeilingHeight: null,
      MediumCeilingHeight: null, FirstFaceWidth: 0, SecondFaceWidth: 0, HeatType: null, UsageStatus: 30,
      StructureCondition: 20, BuildingCondition: null, AttributeTruckManeuveringArea: null,
      AttributeIndustrialSpiralDoor: null, AttributeFireExtinguishingSystem: null, AttributeLoadingRamp: null,
      Possibilities: [360], Views: [], Faces: [],
    });
  });

  test('as a warehouse sends its own fields, and its office as the extra area', () => {
    // biome-ignore format: a table
    const values = {
      commercialType: 350, floorType: 20, terraceArea: '8', warehouseOfficeArea: '30', entryHeight: '4,5',
      sideCeilingHeight: '0', possibilities: [390, 360],
    };
    // biome-ignore format: a table
    expect(created(values)).toMatchObject({
      PropertyFloorType: 10, StreetLevel: null, ExtraArea: 30, WarehouseOfficeArea: 30, EntryHeight: 4.5,
      SideCeilingHeight: null, MediumCeilingHeight: null, HeatType: null, StructureCondition: 10, BuildingCondition: 10,
      AttributeTruckManeuveringArea: true, AttributeIndustrialSpiralDoor: false,
      AttributeFireExtinguishingSystem: false, AttributeLoadingRamp: true,
    });
  });

  test.each([
    [340, 20, 20, null],
    [310, 130, null, 130],
    [310, 140, 10, 140],
    [350, 120, null, null],
    [350, 140, 10, 10],
  ])('of type %i and unit type %i sends UnitType %s and SubType %s', (commercialType, unitType, UnitType, SubType) => {
    expect(created({ commercialType, unitType })).toMatchObject({ UnitType, SubType });
  });
});

describe('a stored property', () => {
  // biome-ignore format: a table
  const numbers = {
    buildingAge: '1', floorCount: '2', floorLocation: '-3', groundFloorClosedArea: '4', mezzanineArea: '5',
    normalFloorsAboveArea: '6', normalFloorsUnderArea: '7', warehouseSpaceArea: '8', indoorParkingArea: '9',
    indoorOutsideBuildingArea: '10', openFloorTerraceArea: '11', openParkingArea: '12', openGardenArea: '13',
    numberOfRooms: '14', numberOfHalls: '15', grossArea: '16', terraceArea: '17', warehouseArea: '18',
    warehouseOfficeArea: '19', entryHeight: '2,5', sideCeilingHeight: '3,5', MediumCeilingHeight: '4,5',
    roadOpenFacadeWidth: '20', otherOpenFacadeWidth: '21',
  };

  test.each([
    [
      { commercialType: 340, unitType: 20, streetLevel: 30 },
      { WarehouseOfficeArea: 0, OfficeArea: null },
    ],
    [
      { commercialType: 310, unitType: 130 },
      { WarehouseOfficeArea: 0, OfficeArea: null },
    ],
    [
      { commercialType: 310, unitType: 140 },
      { WarehouseOfficeArea: 0, OfficeArea: null },
    ],
    [{ commercialType: 350, unitType: 120, heatingSystem: 50 }, { OfficeArea: 19 }],
  ])('goes back as the wizard sent it: %j', (choices, differences) => {
    const lists = { landscapes: [40, 80], possibilities: [20, 380] };
    const { ContactIds, ...sent } = created({ ...numbers, ...lists, ads: 20, Wkt: 'POINT(1 2)', ...choices });
    expect(edited(sent)).toEqual({ ...sent, ...differences, Id: 3, SalesStatementDate: null, Wkt: '' });
  });

  test.each([
    [{ Type: 340 }, { UnitType: 10, StreetLevel: 10, AdsCapabilities: null, FloorCount: 1, Room: 0 }],
    [
      { Type: 310, UnitType: 130, Area: 120.5, Possibilities: [150, 50] },
      { SubType: 130, Area: 120, AdsCapabilities: 10, Possibilities: [50, 150] },
    ],
    [
      { Type: 310, UnitType: 10, StructureCondition: 30 },
      { SubType: 120, UnitType: null, StructureCondition: 30 },
    ],
    [
      { Type: 350, EntryHeight: 0, StructureCondition: 30 },
      { EntryHeight: null, StructureCondition: 30 },
    ],
  ])('with gaps, like %j, goes back as %j', (stored, sent) => {
    expect(edited(stored)).toMatchObject(sent);
  });

  test('keeps codes without a chip, leaves out what has none, and sends an emptied field as null, outdoors as 0', () => {
    const sent = edited(
      { Type: 999, RoadType: 99, AdsCapabilities: 40 },
      { numberOfRooms: '', openParkingArea: '', roadOpenFacadeWidth: '' },
    );
    expect(sent).toMatchObject({ Type: 999, RoadType: 99, AdsCapabilities: 40 });
    expect(sent).toMatchObject({ Room: null, OutdoorParkingArea: 0, FirstFaceWidth: null });
    for (const name of ['StreetLevel', 'PropertyFloorType']) expect(sent).not.toHaveProperty(name);
  });

  test.each([
    [{ Type: 340 }, []],
    [{ Type: 999, PropertyFloorType: 10 }, []],
    [{ Type: 340, PropertyFloorType: 10 }, ['areaInformation']],
    [
      { Type: 340, PropertyFloorType: 20 },
      ['areaInformation2', 'areaInformationAdditional', 'areaInformationExternal'],
    ],
    [{ Type: 340, UnitType: 20 }, ['areaInformation2', 'areaInformationAdditional', 'areaInformationExternalDetached']],
  ])('like %j is measured on the cards %j', (stored, cards) => {
    expect(areaCards(storedCommercialValues({ ...stored, Id: 3 }, t)).map(({ infoKey }) => infoKey)).toEqual(cards);
  });
});
