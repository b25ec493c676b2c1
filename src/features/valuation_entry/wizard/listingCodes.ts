import type { ComparableDetailRecord, ListingFlag } from '@/core/records/listing';

/** Flags of a listing, each with the code of the form's option for it. `flaggedCodes` returns codes in this order. */
export type FlagCodes = Partial<Record<ListingFlag, number>>;

export const viewFlags: FlagCodes = { ViewBosporus: 90, ViewCity: 50, ViewLake: 70, ViewNature: 60, ViewSea: 80 };

export const facadeFlags: FlagCodes = { FrontageNorth: 10, FrontageSouth: 20, FrontageEast: 30, FrontageWest: 40 };

export const facilityFlags: FlagCodes = {
  AttributeMainRoad: 10,
  AttributeWideRoad: 15,
  AttributeEstateHousing: 20,
  AttributeSportComplex: 30,
  AttributePlayGround: 40,
  AttributeElevator: 50,
  AttributeGenerator: 60,
  AttributeGateKeeper: 70,
  AttributeSecurity: 80,
  AttributeParkingAreaOutdoor: 90,
  AttributeParkingAreaIndoor: 100,
  AttributeSwimmingPoolOutdoor: 110,
  AttributeSwimmingPoolIndoor: 120,
  AttributeHeatIsolation: 130,
  AttributeAirCondition: 150,
  AttributeFirePlace: 155,
};

/** The codes of the flags that the listing has set; `undefined` without any, so that a form keeps what it holds. */
export function flaggedCodes(listing: ComparableDetailRecord, flags: FlagCodes): number[] | undefined {
  const flagged = new Set(Object.entries(listing).flatMap(([name, value]) => (value ? name : [])));
  const codes = Object.entries(flags).flatMap(([flag, code]) => (flagged.has(flag) ? code : []));
  return codes.length > 0 ? codes : undefined;
}

/**
 * The codes of the facilities. Those of the listing that opened the wizard go into the form in this order, with the
 * indoor car park and pool before the open ones.
 */
export const routeFacilities = [10, 15, 20, 30, 40, 50, 60, 70, 80, 100, 90, 120, 110, 130, 150, 155];

/** The `taken` codes that are flagged, in the order of `taken`; `undefined` if there are none. */
export function among(taken: readonly number[], flagged: readonly number[] = []): number[] | undefined {
  const codes = taken.filter((code) => flagged.includes(code));
  return codes.length > 0 ? codes : undefined;
}

/** The building's age as the listing states it, or else the years since it was built: 0 if it is not finished yet. */
export function listedAge({ Age, BuildYear }: ComparableDetailRecord): string | undefined {
  const years = Age ?? (BuildYear ? Math.max(0, new Date().getFullYear() - BuildYear) : undefined);
  return years?.toString();
}
