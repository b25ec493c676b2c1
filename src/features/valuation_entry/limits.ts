export interface Bounds {
  min?: number;
  max?: number;
}

type Bound = number | ((flag: boolean) => number);

/** A bound with two values. The flag says which of them applies. */
const either = (ifSo: number, otherwise: number) => (flag: boolean) => (flag ? ifSo : otherwise);

/** What each number field of the valuation forms accepts. */
export const limits = {
  /** The flag says whether the home is a detached house. */
  house: {
    room: { min: either(1, 0), max: either(25, 15) },
    livingRoom: { min: 0, max: either(5, 3) },
    bathroom: { min: 1, max: either(20, 5) },
    grossArea: { min: 20, max: either(3000, 1000) },
    terrace: { min: 0, max: 1000 },
    age: { min: 0, max: 150 },
    floorCount: { min: either(1, 2), max: either(8, 100) },
    currentFloor: { min: -10, max: 100 },
  },
  commercial: {
    room: { min: 1, max: 30 },
    hall: { min: 0, max: 15 },
    grossArea: { min: 10, max: 8000 },
    terraceArea: { min: 0, max: 2000 },
    entrance: { min: 10, max: 7500 },
    entrosol: { min: 0, max: 5000 },
    floorAreasAboveTheEnterance: { min: 0, max: 15_000 },
    groundFloor: { min: 0, max: 7500 },
    warehouse: { min: 0, max: 10_000 },
    indoor: { min: 0, max: 3000 },
    buildingArea: { min: 0, max: 3000 },
    parkingArea: { min: 0, max: 5000 },
    workArea: { min: 0, max: either(2000, 3000) },
    openParkingArea: { min: 0, max: 10_000 },
    openGardenArea: { min: 0, max: 20_000 },
    warehouseArea: { min: 1, max: 20_000 },
    warehouseOfficeArea: { min: 0, max: 5000 },
    entryHeight: { min: 2.5, max: 20 },
    sideCeilingHeight: { min: 2.5, max: 20 },
    MediumCeilingHeight: { min: 2.5, max: 20 },
    age: { min: 0, max: 100 },
    floorLocation: { min: -15, max: 100 },
    /**
     * The two bounds have different flags. For `min`, the flag says whether the building must have at least two floors,
     * as the wizard requires for an office in a flat. For `max`, it says whether the office is detached.
     */
    floorCount: { min: either(2, 1), max: either(8, 100) },
    firstFaceWidth: { min: 0, max: 200 },
    secondFaceWidth: { min: 0, max: 200 },
  },
  land: {
    area: { min: 10, max: 1_000_000 },
    distanceAsphalt: { min: 0, max: 100 },
    settlement: { min: 0, max: 100 },
    distanceWater: { min: 0, max: 100 },
  },
  plot: {
    area: { min: 10, max: 100_000 },
    /** The flag of `height` and of `lotCoverage` says whether the plan sets no height limit. */
    height: { min: either(0, 3.5), max: 300.5 },
    lotCoverage: { min: either(0.05, 0), max: 1 },
    /** The flag says whether the plot is a villa plot. */
    floorAllowence: { min: 1, max: either(8, 100) },
    /** The flag says whether the plot's type is residential or mixed. */
    floorAreaRatio: { min: 0.05, max: either(10, 6) },
  },
} as const;

export function boundsOf({ min, max }: { min: Bound; max: Bound }, flag: boolean): Required<Bounds> {
  const resolve = (bound: Bound) => (typeof bound === 'number' ? bound : bound(flag));
  return { min: resolve(min), max: resolve(max) };
}

/** Keeps a unit's floor within the building, if the building's floor count is known. */
export function floorNumberBounds({ min, max }: Required<Bounds>, floorCount: string): Required<Bounds> {
  const count = Number.parseInt(floorCount, 10);
  return { min, max: count > 0 ? count : max };
}
