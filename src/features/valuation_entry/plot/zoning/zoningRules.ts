import { parseLocaleNumber } from '@/core/format';
import { PlotType } from '@/core/options';
import { boundsOf, limits } from '../../limits';
import { noZoning, type Zoning } from '../values';

/** In metres: each floor, and the roof above them all. */
const STOREY = 3;
const ROOF = 0.5;

/**
 * What else changes when the user has entered a number. It never rewrites that field, where a fraction may be half
 * typed.
 */
export type Coupling = (entered: number, zoning: Zoning, locale: string) => Partial<Zoning>;

export const changeMaximumHeight: Coupling = (height) => ({
  maximumFloorPermit: String(Math.round((height - ROOF) / STOREY)),
});

export const changeMaximumFloorPermit: Coupling = (floors) => ({ maximumHeight: String(floors * STOREY + ROOF) });

// A building can't cover more ground than all of its floors together, so TAKS and KAKS push each other. Each answers the
// other in any case, to take back what it pushed while it was half typed.

export const equalizeTAKS: Coupling = (kaks, { taks }, locale) => ({
  taks: kaks !== 0 && kaks <= parseLocaleNumber(taks, locale) ? String(kaks) : taks,
});

export const equalizeKAKS: Coupling = (taks, { kaks }, locale) => ({
  kaks: taks !== 0 && taks >= parseLocaleNumber(kaks, locale) ? String(taks) : kaks,
});

export function zoningBounds(plotType: number | undefined, isFree: boolean) {
  const { height, floorAllowence, lotCoverage, floorAreaRatio } = limits.plot;

  return {
    height: boundsOf(height, isFree),
    floors: boundsOf(floorAllowence, plotType === PlotType.Villa),
    taks: boundsOf(lotCoverage, isFree),
    kaks: boundsOf(floorAreaRatio, plotType === PlotType.Residential || plotType === PlotType.Mixed),
  };
}

/** A plot in a village has no zoning. For any other type, what is empty comes back from the remembered values. */
export function zoningForType(plotType: number | undefined, zoning: Zoning, remembered: Zoning): Zoning {
  if (plotType === PlotType.Village) return noZoning;

  return {
    maximumHeight: zoning.maximumHeight || remembered.maximumHeight,
    isFreeMaximumHeight: zoning.isFreeMaximumHeight || remembered.isFreeMaximumHeight,
    maximumFloorPermit: zoning.maximumFloorPermit || remembered.maximumFloorPermit,
    taks: zoning.taks || remembered.taks,
    kaks: zoning.kaks || remembered.kaks,
  };
}
