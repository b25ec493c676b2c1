/*
 * Makes up what stands on or around a parcel: the usual features of its homes, the complexes
 * nearby, and the buildings and units of the cadastre. Nothing is stored. The draws are seeded
 * with the ids of places, so parcels of one district share the seed of their typical home, and
 * parcels of one block that of their complexes. Two questions steer the answers: whether the place
 * is Turkish and whether it is farmland.
 */
import type {
  CadastralBuilding,
  CadastralUnit,
  CommonFeaturesAnswer,
  ComplexSearchAnswer,
  Occurrence,
} from '@/core/records/homesAtPoint';
import { ancestorAt, Country, Level, type Place } from '../geography';
import { isFarmland } from './cadastre';
import { seeded } from './random';

/**
 * A place with no country above it counts as not Turkish, and so gets the Iberian options.
 */
const isTurkish = (place: Place) => ancestorAt(place, Level.Country)?.id === Country.Turkey;

/**
 * A Value of 1 marks an option as usual there, and null leaves it merely possible: ids 20, 30 and
 * 40 with the default 30 give null, 1, null.
 */
const occurring = (ids: number[], ...defaults: number[]): Occurrence[] =>
  ids.map((Id) => ({ Id, Value: defaults.includes(Id) ? 1 : null }));

const turkishOptions: CommonFeaturesAnswer = {
  Facade: true,
  Views: occurring([20, 30, 40, 50, 60, 80], 30),
  HeatingTypes: occurring([20, 40, 50, 60, 70, 80, 90], 50),
  Possibilities: occurring([10, 15, 20, 30, 40, 50, 60, 70, 80, 90, 100, 110, 130, 150], 50, 130),
  ApartmentTypes: occurring([10, 20, 30, 40], 10),
};

const iberianOptions: CommonFeaturesAnswer = {
  Facade: false,
  EnergyCertificationTypeId: 5,
  Views: occurring([50, 60, 80], 50),
  HeatingTypes: occurring([40, 50, 90, 150, 160], 50),
  Possibilities: occurring([50, 90, 110, 150, 360, 370], 50),
  ApartmentTypes: occurring([10, 60, 70, 80], 10),
};

/** The homes around a parcel. In the countryside they are all detached, whichever type is asked about. */
export function commonFeaturesAt(parcel: Place, isAboutDetached: boolean): CommonFeaturesAnswer {
  // The order of the draws matters: area per room, then age, then floors. Another draw in between
  // would change the figures after it for every district.
  const random = seeded('homes', ancestorAt(parcel, Level.District)?.id ?? 0);
  const isDetached = isAboutDetached || isFarmland(parcel);
  const [rooms, areaPerRoom] = isDetached ? [4, random.integer(42, 50)] : [3, random.integer(26, 32)];
  // At 30 square metres a room, three rooms come to 25 + 3 × 30 = 115. The suggestions below use
  // the same sum, so the one for the usual number of rooms agrees with ComparableArea.
  const areaOf = (count: number) => 25 + count * areaPerRoom;
  const [age, floors] = [random.integer(12, 28), isDetached ? 2 : random.integer(5, 8)];

  // biome-ignore format: a table
  return {
    ...(isTurkish(parcel) ? turkishOptions : iberianOptions),
    ...(isAboutDetached && { ApartmentTypes: [] }),
    IsDetachedHouse: isFarmland(parcel),
    StructureCondition: occurring([10, 20, 30], 20),
    Room: rooms, RoomMin: 1, RoomMax: rooms + 2, AbsoluteRoomMin: 1, AbsoluteRoomMax: 12,
    LivingRoom: isTurkish(parcel) ? 1 : 0, AbsoluteLivingRoomMin: 0, AbsoluteLivingRoomMax: 3,
    BathRoom: isDetached ? 2 : 1, AbsoluteBathRoomMin: 1, AbsoluteBathRoomMax: 6,
    ComparableArea: areaOf(rooms), ComparableAreaMin: 35, ComparableAreaMax: areaOf(rooms) * 2 + 60,
    AbsoluteComparableAreaMin: 25, AbsoluteComparableAreaMax: 900, AbsoluteExtraAreaMin: 0, AbsoluteExtraAreaMax: 200,
    Age: age, AgeMin: 1, AgeMax: age + 35, AbsoluteAgeMin: 0, AbsoluteAgeMax: 90,
    FloorCount: floors, FloorCountMin: isDetached ? 1 : 3, FloorCountMax: isDetached ? 4 : 16,
    AbsoluteFloorCountMin: 1, AbsoluteFloorCountMax: 40, AbsoluteFloorNumberMin: -3, AbsoluteFloorNumberMax: 40,
    RoomSuggestions: [1, 2, 3, 4, 5, 6].map((Room) => ({
      Room,
      ComparableArea: areaOf(Room),
      ComparableAreaMin: Math.round(areaOf(Room) * 0.7),
      ComparableAreaMax: Math.round(areaOf(Room) * 1.4),
    })),
  };
}

const complexNames = ['Çamlık Sitesi', 'Erguvan Evleri', 'Koru Konakları', 'Mavi Park Sitesi', 'Yeşil Vadi Konutları'];

/** Only Turkish towns have complexes. */
export function complexesAt(parcel: Place): ComplexSearchAnswer {
  const blockId = parcel.parent?.id ?? 0;
  const names = isTurkish(parcel) && !isFarmland(parcel) ? seeded('complexes', blockId).shuffle(complexNames) : [];
  // Ten ids are set aside for each block, so block 12 has 120, 121 and 122, and no two blocks
  // share one.
  const complexes = names.slice(0, 3).map((SiteName, index) => ({ ComplexId: blockId * 10 + index, SiteName }));
  // The empty row stands for no complex and is counted too: three complexes give a Total of 4, and
  // a place without any gives 1.
  return { Total: complexes.length + 1, Data: [{ ComplexId: null, SiteName: null }, ...complexes] };
}

/** Two flats on each floor, above a basement with a store room. */
export function unitsOf(parcel: Place, building: string): CadastralUnit[] {
  // The building's letter is part of the seed, so A and B of one parcel can differ in height.
  const upperFloors = seeded('building', parcel.id, building).integer(3, 7);
  const floors = ['Zemin', ...Array.from({ length: upperFloors }, (_, index) => String(index + 1))];
  const flats = floors.flatMap((kat) => [kat, kat]).map((kat) => ({ kat, nitelik: 'Mesken' }));
  // Numbered after the store room is added, so it takes the last number. Three upper floors and
  // the ground floor make eight flats, and the store room is number 9.
  return [...flats, { kat: '1. Bodrum', nitelik: 'Depo' }].map((unit, index) => ({ ...unit, no: String(index + 1) }));
}

export function buildingsOf(parcel: Place): CadastralBuilding[] {
  // The count comes from the same draw as the list of units, so the two agree. It includes the
  // store room.
  return (isFarmland(parcel) ? [] : ['A', 'B']).map((blok) => ({
    blok,
    bagimsizBolumSayisi: unitsOf(parcel, blok).length,
    zeminKmdurum: 'Kat Mülkiyeti',
  }));
}
