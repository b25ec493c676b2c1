/*
 * Builds a flat set of analytics attributes from an agent record and the viewer's id. Missing
 * fields become an empty string or 0, so these keys are present for every agent.
 */
import { marketingTimeBand, regionFeaturesOf } from '@/core/domain/agents';
import type { AgentRecord } from '@/core/records/agent';
import type { LanguageFile } from '@/locales';
import { mainOptionOf } from './regions';

/**
 * The attributes of the event "agent_detail". If the agent has no region, the attributes about the region are left out.
 */
export function detailEvent(t: LanguageFile, agent: AgentRecord, viewerId: string) {
  // This is the first region as received, not the first of `orderedRegions`, so it can be one
  // drawn by hand while the page shows another.
  const region = regionFeaturesOf(agent)[0]?.properties;
  // Undefined if the region's category is none of the known kinds. The price is then 0.
  const option = mainOptionOf(region);

  return {
    agent_id: agent.Id ?? '',
    agent_name: agent.Name ?? '',
    agent_surname: agent.Surname ?? '',
    agent_phone: agent.PhoneNumber ?? '',
    agent_company: agent.OfficeName ?? '',
    ...(region && {
      avg_market_duration: marketingTimeBand(t, option && region[option.keyTime]),
      avg_sale_price: (option && region[option.keyMedian]) ?? 0,
    }),
    comment_count: agent.UserCommentCount ?? 0,
    user_score: agent.UserScore ?? 0,
    ...(region && {
      region_country_name: region.CountryName ?? '',
      region_city_name: region.CityName ?? '',
      region_county_name: region.CountyName ?? '',
      region_district_name: region.DistrictName ?? '',
    }),
    user_id: viewerId,
  };
}
