import { PlotType } from '@/core/options';
import { unsharedDeed } from '../ground/deed';
import { type GroundValues, VACANT } from '../ground/groundValues';

/** What the zoning plan allows to be built. */
export interface Zoning {
  /** In metres. */
  maximumHeight: string;
  /**
   * True if the plan sets no height limit. The height and floor fields then show 0 and 1, but `maximumHeight` and
   * `maximumFloorPermit` keep their values.
   */
  isFreeMaximumHeight: boolean;
  maximumFloorPermit: string;
  /** The share of the plot that a building may cover. */
  taks: string;
  /** The ratio of all floors' area to the plot's. */
  kaks: string;
}

/** A plot, as the wizard and the edit form both hold it. */
export interface PlotValues extends GroundValues, Zoning {
  plotType: number | undefined;
  area: string;
  structuralSituation: number | undefined;
}

export const noZoning: Zoning = {
  maximumHeight: '',
  isFreeMaximumHeight: false,
  maximumFloorPermit: '',
  taks: '',
  kaks: '',
};

export function newPlotValues(): PlotValues {
  return {
    ...noZoning,
    ...unsharedDeed,
    area: '',
    plotType: PlotType.Residential,
    structuralSituation: VACANT,
    possibilities: [],
    landscapes: [],
  };
}
