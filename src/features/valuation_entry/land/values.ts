import { LandType } from '@/core/options';
import { unsharedDeed } from '../ground/deed';
import type { GroundValues } from '../ground/groundValues';

/** A piece of farmland, as the wizard and the edit form both hold it. */
export interface LandValues extends GroundValues {
  landType: number | undefined;
  area: string;
  slope: number | undefined;
  /** Distances are in kilometres. */
  distanceAsphalt: string;
  distanceSettlement: string;
  distanceWater: string;
  currentlyCultivatedCrop: number | undefined;
}

export function newLandValues(): LandValues {
  return {
    ...unsharedDeed,
    landType: LandType.Field,
    area: '',
    slope: undefined,
    distanceAsphalt: '',
    distanceSettlement: '',
    distanceWater: '',
    currentlyCultivatedCrop: undefined,
    possibilities: [],
    landscapes: [],
  };
}

/** The forms ask for the crop only if the land is a vineyard or garden, which are one type. */
export const hasCrops = ({ landType }: Pick<LandValues, 'landType'>) => landType === LandType.Vineyard;
