import { ValuationType } from '@/core/reference';
import type { Deed } from './deed';

/** The code of `structuralSituationList` for ground with nothing on it. */
export const VACANT = 3;

/** What the forms of land and of plots both hold. */
export interface GroundValues extends Deed {
  possibilities: number[];
  landscapes: number[];
}

/** The fields that the requests for land and for plots have in common, for new and for edited properties. */
export function groundFields(values: GroundValues) {
  return {
    PropertyCategory: ValuationType.LandPlot,
    IsShareHolding: values.sharedTitleDeed,
    OwnedShareArea: values.ownedShareArea,
    TotalShareArea: values.totalShareArea,
    Possibilities: values.possibilities,
    Views: values.landscapes,
    AdsCapabilities: null,
    Age: null,
    BathRoom: null,
    ExtraArea: null,
    Faces: [],
    FloorCount: null,
    FloorNumber: null,
    HeatType: null,
    LivingRoom: null,
    Room: null,
  };
}
