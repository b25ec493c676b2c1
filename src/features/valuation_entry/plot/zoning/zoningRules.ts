import { parseLocaleNumber } from '@/core/format';
import { PlotType } from '@/core/options';
import { boundsOf, limits } from '../../limits';
import type { Zoning } from '../values';

/** The height in metres of each floor, and of the roof. */
const STOREY = 3;
const ROOF = 0.5;

/** Returns the other values that change when the user has entered a number. */
export type Coupling = (entered: number, zoning: Zoning, locale: string) => Partial<Zoning>;

export const changeMaximumHeight: Coupling = (height) => ({
  maximumFloorPermit: String(Math.round((height - ROOF) / STOREY)),
});

export const changeMaximumFloorPermit: Coupling = (floors) => ({ maximumHeight: String(floors * STOREY + ROOF) });

// The ground that a building covers is never more than the area of all its floors, so TAKS can't exceed KAKS. If an
// entered number breaks this rule, the other value is set to the same number. But a number outside its own field's
// limits changes nothing. Otherwise, the other value would stay changed after the user has corrected the number.

export const equalizeTAKS: Coupling = (kaks, { taks }, locale) =>
  kaks >= limits.plot.floorAreaRatio.min && kaks <= parseLocaleNumber(taks, locale) ? { taks: String(kaks) } : {};

export const equalizeKAKS: Coupling = (taks, { kaks }, locale) =>
  taks !== 0 && taks <= limits.plot.lotCoverage.max && taks >= parseLocaleNumber(kaks, locale)
    ? { kaks: String(taks) }
    : {};

export function zoningBounds(plotType: number | undefined, isFree: boolean) {
  const { height, floorAllowence, lotCoverage, floorAreaRatio } = limits.plot;

  return {
    height: boundsOf(height, isFree),
    floors: boundsOf(floorAllowence, plotType === PlotType.Villa),
    taks: boundsOf(lotCoverage, isFree),
    kaks: boundsOf(floorAreaRatio, plotType === PlotType.Residential || plotType === PlotType.Mixed),
  };
}
