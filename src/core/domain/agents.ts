import type { LanguageFile } from '@/locales';
import { type Coordinate, isValidCoordinate } from '../geometry';
import { rowsWith, withPath } from '../http';
import { getLanguageCodeForShare, slugify } from '../links';
import type {
  AgentDetailAnswer,
  AgentRecord,
  AgentRegion,
  AgentRegionFeature,
  AgentRegionProperties,
} from '../records/agent';
import { ValuationType } from '../reference';
import { settings } from '../settings';

/**
 * The agents in an answer, whether it holds a list or one agent's detail. Leaves out agents without an id, because
 * their page could not be opened.
 */
export const agentsOf = (answer: AgentDetailAnswer | undefined): AgentRecord[] => rowsWith('Id', answer?.Results);

export const agentName = ({ Name, Surname }: AgentRecord): string => [Name, Surname].filter(Boolean).join(' ');

/**
 * Replaces a missing picture address with the default picture's. An empty address stays, and a placeholder is shown.
 */
export const avatarOrDefault = (address: string | null | undefined): string => address ?? settings.defaultAvatarUrl;

export type WorkRegion = AgentRegionFeature & { properties: AgentRegionProperties };

/** The regions with their outlines, which only an agent's detail has. Leaves out regions without their `properties`. */
export function regionFeaturesOf(agent: AgentRecord | undefined): WorkRegion[] {
  const regions = agent?.Regions;
  const features = Array.isArray(regions) ? [] : (regions?.features ?? []);
  return features.filter((feature): feature is WorkRegion => !!feature.properties);
}

/** The regions of an agent, from a list's row or from the detail, in the service's order. */
function regionsOf(agent: AgentRecord): AgentRegion[] {
  return Array.isArray(agent.Regions) ? agent.Regions : regionFeaturesOf(agent).map(({ properties }) => properties);
}

/** The region's name, such as "Kadıköy/İstanbul". */
export const regionName = (region: AgentRegion | undefined): string =>
  [region?.CountyName, region?.CityName].filter(Boolean).join('/');

/**
 * Returns the name of one of the agent's regions. Prefers a region that was derived from the agent's listings to one
 * that the agent drew, because the listings show where the agent sells.
 */
export function agentRegionName(agent: AgentRecord): string {
  const regions = regionsOf(agent);
  return regionName(regions.find(({ isManuelRegion }) => !isManuelRegion) ?? regions[0]);
}

export function regionCenter(region: AgentRegion | undefined): Coordinate | undefined {
  if (!region?.CenterLat || !region.CenterLon) return undefined;
  const center = { latitude: Number(region.CenterLat), longitude: Number(region.CenterLon) };
  return isValidCoordinate(center) ? center : undefined;
}

/** One marker for each agent whose first region has a valid centre, at that centre. */
export function agentMarkers(agents: readonly AgentRecord[]): { coordinate: Coordinate; item: AgentRecord }[] {
  return agents.flatMap((item) => {
    const coordinate = regionCenter(regionsOf(item)[0]);
    return coordinate ? [{ coordinate, item }] : [];
  });
}

/** The fields that hold the figures of each kind of property. */
export const figureKeys = {
  [ValuationType.Housing]: { keyMedian: 'All_House_Sale_Median', keyTime: 'HouseMarketingTime' },
  [ValuationType.Commercial]: { keyMedian: 'All_Commercial_Sale_Median', keyTime: 'CommercialMarketingTime' },
  [ValuationType.LandPlot]: { keyMedian: 'All_Land_Sale_Median', keyTime: 'LandMarketingTime' },
} as const;

const allKindsKeys = { keyMedian: 'All_Sale_Median', keyTime: 'AllMarketingTime' } as const;

/**
 * The agent's figures for a `ValuationType`, or for all kinds together. The first region supplies any that are missing.
 */
export function agentFigures(agent: AgentRecord, propertyType?: number) {
  const kind = Object.values(ValuationType).find((type) => type === propertyType);
  const { keyMedian, keyTime } = kind ? figureKeys[kind] : allKindsKeys;
  const region = regionFeaturesOf(agent)[0]?.properties;

  return {
    price: agent[keyMedian] ?? region?.[keyMedian],
    currency: agent.CurrencyId ?? region?.CurrencyId,
    marketingTime: agent[keyTime] ?? region?.[keyTime],
  };
}

const BAND_DAYS = 30;
const LAST_BAND = 90;

/** The band of a marketing time: "30 - 60 Days" for 45 days. 60 days belong to this band too, not to the next. */
export function marketingTimeBand(t: LanguageFile, days: number | null | undefined): string {
  if (!days) return '-';
  const upTo = Math.max(1, Math.ceil(days / BAND_DAYS)) * BAND_DAYS;
  const band = days > LAST_BAND ? `${LAST_BAND}+` : `${upTo - BAND_DAYS} - ${upTo}`;
  return `${band} ${t.locale.valuation_trend_market_tr4}`;
}

/** The word for agents in the site's addresses, by language code. */
export const agentPathWords = { tr: 'danisman', en: 'agents', es: 'agentes', pt: 'agentes' };

/** The agent's page on the production site, which accepts the Turkish path word in every language. */
export function agentProfileLink(agent: AgentRecord, language: number, pathWord = 'danisman'): string {
  const segments = [getLanguageCodeForShare(language), pathWord, slugify(agentName(agent)), agent.Id];
  return withPath(settings.productionWebsiteUrl, ...segments);
}
