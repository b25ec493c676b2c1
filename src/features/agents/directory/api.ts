import type { PlacePageRequest } from '@/components';
import { agentsOf } from '@/core/domain/agents';
import { endpoints } from '@/core/endpoints';
import { get, withQuery } from '@/core/http';
import type { AgentListAnswer } from '@/core/records/agent';

export interface AgentChoices {
  language: number;
  sort: number;
  propertyType: number;
}

export async function fetchAgents(choices: AgentChoices, { place, page, pageSize, ...options }: PlacePageRequest) {
  const address = withQuery(endpoints.agents.list, {
    Language: choices.language,
    OrderByPhoto: true,
    Sort: choices.sort,
    activePageNumber: page,
    categoryId: choices.propertyType,
    countryId: place.countryId ?? 0,
    cityId: place.cityId,
    countyId: place.countyId,
    districtId: place.districtId,
    itemSize: pageSize,
    level: place.level,
  });
  const answer = await get<AgentListAnswer>(address, { ...options, useCache: true, whenEmpty: {} });
  return answer && { rows: agentsOf(answer), total: answer.TotalCount ?? 0, category: answer.Category };
}
