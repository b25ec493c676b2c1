/*
 * Supplies the sample portfolios as plain data. Three base feature sets are spread into named
 * kinds, which override what differs, and short rows then pair a kind with a name, a place and the
 * ages of its valuations. Most of one portfolio is drawn from a fixed seed instead, so it comes
 * out the same each time. Two things tie this data to its users: the position in the combined list
 * decides a property's id, and the name links it to its attachments and sample reports.
 */
import type { QueuedProperty } from '@/core/records/property';
import type { samplePoints } from '../geography';
import type { PhotoKind } from '../media/photos';
import { seeded } from './random';
import { sampleAccounts } from './sampleAccounts';
import { Category } from './valuations';

/**
 * The id is left out because it is given only when the sample is stored.
 */
type Features = Omit<QueuedProperty, 'Id'>;

/**
 * `near` accepts only keys of `samplePoints`, so a misspelt place fails to compile. It is just a
 * starting point: the actual parcel is drawn from there when the property is stored.
 */
export interface SampleProperty {
  name: string;
  near: keyof typeof samplePoints;
  /**
   * May be the very object that other samples of the same kind hold, so copy it before changing
   * anything in it.
   */
  features: Features;
  /** How many days ago each valuation ran, oldest first. */
  valuedDaysAgo: number[];
  /**
   * Applies to all of the sample's valuations, not just the latest.
   */
  isInconclusive?: boolean;
}

// biome-ignore format: a table
const flat: Features = {
  PropertyCategory: Category.Housing, Type: 10, ApartmentType: 10, Room: 3, LivingRoom: 1, BathRoom: 2, Area: 125,
  ExtraArea: 10, TotalOpenArea: 0, Age: 12, FloorCount: 6, FloorNumber: 3, HeatType: 50, UsageStatus: 10,
  StructureCondition: 20, EnergyCertificationType: 3, Faces: [20, 30], Views: [30, 50], Possibilities: [50, 90, 130],
};

// biome-ignore format: a table
const building: Features = {
  PropertyCategory: Category.Commercial, BathRoom: 1, UsageStatus: 30, StructureCondition: 20, PropertyFloorType: 10,
  PropertyPlaceFeature: 10, RoadType: 20, SeaRelationType: 30, Area: 0, Room: 0, LivingRoom: 0, Age: 0, FloorCount: 0,
  FloorNumber: 0, ExtraArea: 0, Faces: [], Views: [],
};

// biome-ignore format: a table
const ground: Features = {
  PropertyCategory: Category.LandPlot, StructuralConditions: 3, IsShareHolding: false, OwnedShareArea: 1,
  TotalShareArea: 1, Room: null, LivingRoom: null, BathRoom: null, Faces: [], Views: [],
};

// biome-ignore format: a table
const kinds = {
  flat,
  house: {
    ...flat, Type: 20, ApartmentType: null, Room: 5, LivingRoom: 2, BathRoom: 3, Area: 260, ExtraArea: 35,
    TotalOpenArea: 420, Age: 7, FloorCount: 3, FloorNumber: 0, HeatType: 80, StructureCondition: 10,
    Faces: [10, 20, 30, 40], Views: [40, 60, 80], Possibilities: [20, 80, 90, 110, 155],
  },
  iberianFlat: {
    ...flat, Room: 2, LivingRoom: 0, BathRoom: 1, Area: 85, ExtraArea: null, Age: 45, HeatType: 150, UsageStatus: 30,
    EnergyCertificationType: 5, Views: [50], Possibilities: [50, 150, 370],
  },
  studio: {
    ...flat, ApartmentType: 70, Room: 0, LivingRoom: 0, BathRoom: 1, Area: 40, ExtraArea: null, Age: 60, FloorCount: 4,
    FloorNumber: 2, HeatType: 160, UsageStatus: 30, EnergyCertificationType: 4, Views: [50], Possibilities: [370],
  },
  shop: {
    ...building, Type: 340, UnitType: 10, PropertyFloorType: 20, StreetLevel: 10, GroundFloorClosedArea: 85,
    Entresol: 30, StoreArea: 20, FirstFaceWidth: 7, SecondFaceWidth: 4, Possibilities: [15, 300, 320],
  },
  office: {
    ...building, Type: 310, UnitType: null, SubType: 130, StreetLevel: 10, Room: 4, LivingRoom: 1, Area: 140, Age: 9,
    FloorCount: 8, FloorNumber: 5, AdsCapabilities: 20, Views: [50], Possibilities: [50, 60, 100, 320],
  },
  warehouse: {
    ...building, Type: 350, PropertyPlaceFeature: 20, RoadType: 30, Age: 14, HeatType: 10, BuildingCondition: 20,
    WarehouseStoreArea: 1800, WarehouseOfficeArea: 120, ExtraArea: 120, OutdoorParkingArea: 400, OpenWorkArea: 250,
    EntryHeight: 5.5, SideCeilingHeight: 7, MediumCeilingHeight: 9.5, Possibilities: [60, 360, 390],
    AttributeTruckManeuveringArea: true, AttributeIndustrialSpiralDoor: false, AttributeFireExtinguishingSystem: false,
    AttributeLoadingRamp: true,
  },
  plot: { ...ground, Type: 210, Area: 640, HMax: 15.5, MaxFloor: 5, TAKS: 0.35, KAKS: 1.5, Views: [50], Possibilities: [170, 175, 180] },
  field: {
    ...ground, Type: 230, Area: 24_500, Slope: 1, DistanceToTheNearestAsphaltRoad: 0.8,
    DistanceToTheNearestResidentialArea: 2.4, DistanceToTheNearestWaterSupply: 1.1, Possibilities: [175, 180],
  },
  vineyard: {
    ...ground, Type: 235, Area: 8200, Slope: 2, CurrentPeriodProductionType: 500, IsShareHolding: true,
    OwnedShareArea: 3, TotalShareArea: 8, DistanceToTheNearestAsphaltRoad: 0.3, DistanceToTheNearestResidentialArea: 1.5,
    DistanceToTheNearestWaterSupply: 0.4, Views: [60], Possibilities: [170, 175],
  },
  oliveGrove: {
    ...ground, Type: 225, Area: 12_000, Slope: 3, DistanceToTheNearestAsphaltRoad: 1.6,
    DistanceToTheNearestResidentialArea: 3, DistanceToTheNearestWaterSupply: 2.2, Views: [60, 80], Possibilities: [180],
  },
} satisfies Record<string, Features>;

/**
 * Follows the keys of the table above, which `satisfies` keeps exact while still checking each
 * entry's fields. A new kind can be used in rows without further changes.
 */
type Kind = keyof typeof kinds;
/**
 * All numbers after the place are valuation ages in days, and they must run from oldest to latest,
 * since the runs are carried out in that order.
 */
type Row = [name: string, kind: Kind, near: SampleProperty['near'], ...valuedDaysAgo: number[]];

/**
 * For example, `['Corner Shop', 'shop', 'kadikoy', 120, 9]` becomes a property with
 * `valuedDaysAgo` of `[120, 9]`, so it is valued twice. A row has no room for `isInconclusive`; a
 * sample that needs it is written out as an object.
 */
const fromRows = (...rows: Row[]): SampleProperty[] =>
  rows.map(([name, kind, near, ...valuedDaysAgo]) => ({ name, near, features: kinds[kind], valuedDaysAgo }));

/** An agent's stock of flats: enough of them for a second page of the list. */
function clientFlats(count: number): SampleProperty[] {
  // One generator serves all the flats in turn, so an extra draw anywhere in the loop changes
  // every flat after it.
  const random = seeded('client flats');
  const buildings = ['Çınar', 'Manolya', 'Yıldız', 'Huzur', 'Park', 'Deniz', 'Güneş', 'Lale', 'Erguvan', 'Akasya'];

  return Array.from({ length: count }, (_, index) => {
    // Rooms and floors are drawn first because the fields below depend on them. The latest
    // valuations lie four days apart: 12 days ago for the first flat and 160 for the last of 38.
    const [Room, FloorCount, latest] = [random.integer(1, 4), random.integer(4, 14), 12 + index * 4];
    // The number in the name rises with the index, so names stay unique even when a building is
    // picked twice. The repeated place makes it twice as likely as the other. The floor stays
    // below the floor count, and the area follows the rooms: three rooms give 30 + 90 and then -10
    // to +15, so 110 to 135, with two bathrooms. When there is an earlier valuation it is put
    // before the latest, which keeps the list oldest first.
    return {
      name: `${random.pick(buildings)} Apt. No: ${index + 3}`,
      near: random.pick(['kadikoy', 'kadikoy', 'besiktas'] as const),
      features: {
        ...flat,
        ...{ Room, FloorCount, FloorNumber: random.integer(0, FloorCount - 1), BathRoom: Room > 2 ? 2 : 1 },
        ...{ Area: 30 + Room * 30 + 5 * random.integer(-2, 3), Age: random.integer(0, 35) },
        UsageStatus: random.pick([10, 20, 30]),
      },
      valuedDaysAgo: random.chance(0.6) ? [latest + random.integer(30, 120), latest] : [latest],
    };
  });
}

/** By the property's name. */
export const sampleAttachments: Record<string, { note?: string; photos?: PhotoKind[] }> = {
  'Moda Flat': {
    note: '<p>The tenant leaves in <b>September</b>. Repaint before the viewings.</p>',
    photos: ['apartment', 'apartment'],
  },
  'Bahariye Flat': { note: '<p>The keys are with the caretaker.</p>', photos: ['apartment'] },
  'Levent Villa': { photos: ['villa', 'villa', 'villa'] },
  Evim: { note: '<p>Kombi <b>Mart</b> ayında yenilendi.</p>', photos: ['apartment', 'apartment'] },
};

const { owner, agent, admin, turkish } = sampleAccounts;

/** The owner has every kind of property, in all three countries. */
export function samplePortfolios(): [ownerId: string, properties: SampleProperty[]][] {
  // The order here fixes the ids: the first portfolio's 12 properties take 7001 to 7012, the next
  // one's 45 take 7013 to 7057, and so on. "Moda Flat" must stay first, because
  // `FIRST_PROPERTY_ID` stands for it. New samples disturb the least at the very end.
  return [
    [
      owner.id,
      [
        ...fromRows(
          ['Moda Flat', 'flat', 'kadikoy', 335, 245, 150, 62, 2],
          ['Garden House', 'house', 'besiktas', 190, 95, 5],
          ['Corner Shop', 'shop', 'kadikoy', 120, 9],
          ['Çankaya Office', 'office', 'cankaya', 14],
          ['Konak Warehouse', 'warehouse', 'konak', 140, 18],
          ['Çankaya Plot', 'plot', 'cankaya', 200, 21],
          ['Wheat Field', 'field', 'polatli', 26],
          ['Family Vineyard', 'vineyard', 'polatli', 160, 41],
          ['Olive Grove', 'oliveGrove', 'konak', 48],
          ['Madrid Flat', 'iberianFlat', 'madrid', 230, 55],
          ['Lisbon Studio', 'studio', 'lisboa', 70],
        ),
        { name: 'Old Stone House', near: 'polatli', features: kinds.house, valuedDaysAgo: [85], isInconclusive: true },
      ],
    ],
    [
      agent.id,
      [
        ...fromRows(
          ['Bahariye Flat', 'flat', 'kadikoy', 90, 30, 1],
          ['Levent Villa', 'house', 'besiktas', 75, 3],
          ['High Street Shop', 'shop', 'kadikoy', 4],
          ['Plaza Office', 'office', 'besiktas', 66, 6],
          ['Logistics Depot', 'warehouse', 'konak', 8],
          ['Residential Plot', 'plot', 'cankaya', 110, 9],
          ['Polatlı Field', 'field', 'polatli', 11],
        ),
        ...clientFlats(38),
      ],
    ],
    [
      admin.id,
      fromRows(
        ['Ankara Home', 'flat', 'cankaya', 100, 7],
        ['Head Office', 'office', 'cankaya', 20],
        ['Investment Plot', 'plot', 'konak', 130, 35],
      ),
    ],
    [
      turkish.id,
      fromRows(
        ['Evim', 'flat', 'kadikoy', 280, 185, 90, 3],
        ['Yazlık', 'house', 'konak', 150, 10],
        ['Çarşıdaki Dükkan', 'shop', 'konak', 100, 16],
        ['Çankaya Arsası', 'plot', 'cankaya', 24],
        ['Köydeki Bağ', 'vineyard', 'polatli', 170, 45],
      ),
    ],
  ];
}
