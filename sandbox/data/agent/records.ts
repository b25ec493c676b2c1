import type { AgentFigures, AgentRecord, AgentRegionFeature } from '@/core/records/agent';
import { placeFields } from '../../geography';
import type { Ground } from '../../server/call';
import { askingPrice, currencyOf, type PriceCategory, pricePerSquareMetre } from '../prices';
import { seeded } from '../random';
import { ratingOf } from './comments';
import type { Agent, WorkRegion } from './draw';

/** The `PropertyCategory` that the agent mostly sells. */
function mainCategoryOf({ shares }: Agent): number {
  return [1, 2, 3].reduce((best, category) => ((shares[category] ?? 0) > (shares[best] ?? 0) ? category : best));
}

function figuresOf(agent: Agent, { district }: WorkRegion): AgentFigures {
  const random = seeded('agent figures', agent.id, district.id);
  const market = (code: number, category: PriceCategory, area: number, days: number) =>
    agent.shares[code]
      ? {
          price: askingPrice(pricePerSquareMetre(district, { category }) * area * random.between(0.75, 1.3)),
          time: Math.round(days * random.between(0.35, 1.7)),
        }
      : { price: 0, time: 0 };
  const [house, commercial, land] = [
    market(1, 'housing', 110, 55),
    market(2, 'commercial', 90, 75),
    market(3, 'plot', 600, 90),
  ];
  const main = [house, commercial, land][mainCategoryOf(agent) - 1] ?? house;

  return {
    CurrencyId: currencyOf(district),
    All_Sale_Median: main.price,
    All_House_Sale_Median: house.price,
    All_Commercial_Sale_Median: commercial.price,
    All_Land_Sale_Median: land.price,
    AllMarketingTime: main.time,
    HouseMarketingTime: house.time,
    CommercialMarketingTime: commercial.time,
    LandMarketingTime: land.time,
  };
}

const regionFields = ({ district, center, isDrawnByHand }: WorkRegion) => ({
  ...placeFields(district),
  CenterLat: String(center.latitude),
  CenterLon: String(center.longitude),
  isManuelRegion: isDrawnByHand,
});

/** An agent as the service's lists send one. */
export function agentRow(ground: Ground, agent: Agent): AgentRecord {
  const [home] = agent.regions;
  return {
    Id: agent.id,
    Name: agent.name,
    Surname: agent.surName,
    AvatarUrl: agent.avatarUrl,
    LogoUrl: agent.logoUrl,
    OfficeName: agent.officeName,
    HasListingRocket: agent.hasRocket,
    ...ratingOf(ground, agent),
    ...(home && figuresOf(agent, home)),
    Regions: agent.regions.map(regionFields),
  };
}

function regionFeature(agent: Agent, region: WorkRegion): AgentRegionFeature {
  const { shares } = agent;
  return {
    type: 'Feature',
    geometry: { type: 'Polygon', coordinates: region.district.outline[0] ?? [] },
    properties: {
      ...regionFields(region),
      ...figuresOf(agent, region),
      CategoryId: region.isDrawnByHand ? 3 : mainCategoryOf(agent),
      HousePortfolioRatio: shares[1],
      CommercialPortfolioRatio: shares[2],
      LandPortfolioRatio: shares[3],
    },
  };
}

export function agentDetail(ground: Ground, agent: Agent, language: number): AgentRecord {
  const texts = agent.texts.find((text) => text.language === language);
  // Regions drawn by hand come first, and the agent may look there for another kind of property.
  const regions = [...agent.regions].sort((a, b) => Number(b.isDrawnByHand) - Number(a.isDrawnByHand));
  return {
    ...agentRow(ground, agent),
    PhoneNumber: agent.phone,
    SharePhone: agent.sharesPhone,
    ShareProfile: agent.isListed,
    Slogan: texts?.slogan ?? null,
    About: texts?.about ?? null,
    Regions: { type: 'FeatureCollection', features: regions.map((region) => regionFeature(agent, region)) },
  };
}
