import type { IconName } from '@/core/icons';
import type { TextKey } from '@/locales';

export interface Stage {
  text: TextKey;
  /** How full the bar gets, in per cent. */
  fill: number;
  icon: IconName;
}

const almostDone: Stage = { text: 'valuation_loading10', fill: 100, icon: 'check' };

const stagesByKind = {
  valuation: [
    { text: 'valuation_loading1', fill: 10, icon: 'chart-histogram' },
    { text: 'valuation_loading2', fill: 20, icon: 'ruler-combined' },
    { text: 'valuation_loading3', fill: 30, icon: 'calendar-time' },
    { text: 'valuation_loading4', fill: 40, icon: 'comparables-alt-2' },
    { text: 'valuation_loading5', fill: 50, icon: 'home-alt' },
    { text: 'valuation_loading6', fill: 60, icon: 'units' },
    { text: 'valuation_loading6', fill: 70, icon: 'deep-market' },
    { text: 'valuation_loading7', fill: 80, icon: 'ammenities' },
    { text: 'valuation_loading8', fill: 90, icon: 'ammenities' },
    { text: 'valuation_loading9', fill: 100, icon: 'ammenities' },
  ],
  sellerLead: [
    { text: 'seller_lead_loading1', fill: 10, icon: 'calendar-time' },
    { text: 'seller_lead_loading2', fill: 20, icon: 'ticket' },
    { text: 'seller_lead_loading3', fill: 40, icon: 'comment' },
    { text: 'seller_lead_loading4', fill: 70, icon: 'comparables-alt-2' },
    { text: 'seller_lead_loading5', fill: 80, icon: 'feature-matching-alt' },
  ],
  trend: [
    { text: 'trend_loading1', fill: 20, icon: 'chart-histogram' },
    { text: 'trend_loading2', fill: 40, icon: 'ruler-combined' },
    { text: 'trend_loading3', fill: 60, icon: 'calendar-time' },
    { text: 'trend_loading4', fill: 80, icon: 'comparables-alt-2' },
    { text: 'trend_loading4', fill: 100, icon: 'home-alt' },
  ],
} satisfies Record<string, Stage[]>;

export type StageKind = keyof typeof stagesByKind;

/** Every animation ends with the same additional stage, which stays for as long as the work takes. */
export const stageCount = (kind: StageKind): number => stagesByKind[kind].length + 1;
export const stageAt = (kind: StageKind, index: number): Stage => stagesByKind[kind][index] ?? almostDone;
