import { figureKeys, regionCenter, regionFeaturesOf, type WorkRegion } from '@/core/domain/agents';
import type { Coordinate } from '@/core/geometry';
import type { AgentRecord, AgentRegionProperties } from '@/core/records/agent';
import { ValuationType } from '@/core/reference';

const kinds = [
  {
    category: ValuationType.Housing,
    label: 'Konut',
    keyRatio: 'HousePortfolioRatio',
    keyCount: 'TotalHouseCount',
  },
  {
    category: ValuationType.LandPlot,
    label: 'value_filter_property_land',
    keyRatio: 'LandPortfolioRatio',
    keyCount: 'TotalLandCount',
  },
  {
    category: ValuationType.Commercial,
    label: 'Ticari',
    keyRatio: 'CommercialPortfolioRatio',
    keyCount: 'TotalCommercialCount',
  },
] as const;

const saleMedianOptions = kinds.map((kind) => ({ ...kind, ...figureKeys[kind.category] }));

/** A kind of property whose figures an agent's page can show, and the names of the fields that hold them. */
export type SaleMedianOption = (typeof saleMedianOptions)[number];

/** The kind that the agent mostly sells in a region. */
export function mainOptionOf(region: AgentRegionProperties | undefined): SaleMedianOption | undefined {
  return saleMedianOptions.find(({ category }) => category === region?.CategoryId);
}

/** The kinds that the agent sells in a region, the commonest first. */
export function offeredOptions(region: AgentRegionProperties): SaleMedianOption[] {
  const ratioOf = ({ keyRatio }: SaleMedianOption) => region[keyRatio] ?? 0;
  return saleMedianOptions.filter(ratioOf).sort((a, b) => ratioOf(b) - ratioOf(a));
}

/** The agent's regions. Those derived from their listings come before those drawn by hand. */
export function orderedRegions(agent: AgentRecord | undefined): WorkRegion[] {
  const features = regionFeaturesOf(agent);
  const isDrawn = ({ properties }: WorkRegion) => properties.isManuelRegion;
  return [...features.filter((feature) => !isDrawn(feature)), ...features.filter(isDrawn)];
}

/**
 * Where the map behind the lead form shows the agent: in a region where they mostly sell the chosen kind of property,
 * or else in their first region.
 */
export function leadCoordinate(regions: WorkRegion[], option: SaleMedianOption | undefined): Coordinate | undefined {
  const located = regions.map(({ properties }) => properties).filter(regionCenter);
  return regionCenter(located.find(({ CategoryId }) => CategoryId === option?.category) ?? located[0]);
}
