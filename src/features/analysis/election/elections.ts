import type { ElectionOption, ElectionRecord } from '@/core/records/election';
import { graphColorAt } from '@/core/reference';
import { type LanguageFile, lookupText } from '@/locales';
import type { BarPieCardProps } from '../cards/BarPieCard';
import { idsByLevel, type PlaceIds } from '../query/idsByLevel';
import type { MapPlace } from '../query/mapPlace';

/** Results are known from a city down to a district. A drawn polygon changes nothing. */
export function electionQuery(place: MapPlace): PlaceIds | undefined {
  if (!place.country?.id || !place.city?.id) return undefined;
  const { Level, CountryId, CityId, CountyId, DistrictId } = idsByLevel(place, { withFirstChild: true });
  return { Level, CountryId, CityId, CountyId, DistrictId };
}

const yearOf = ({ Title }: ElectionRecord) => Number(Title?.match(/\d{4}/)?.[0] ?? 0);

/** Those of one year keep the service's order, and those without a year come last. */
export function newestFirst(elections: readonly ElectionRecord[]): ElectionRecord[] {
  return [...elections].sort((a, b) => yearOf(b) - yearOf(a));
}

export function electionOption({ Title, Code, Winners }: ElectionRecord, t: LanguageFile): ElectionOption {
  return { label: lookupText(t, Title ?? ''), value: Code, SubRegions: Winners };
}

/** None for an election without results. */
export function electionCard(election: ElectionRecord, t: LanguageFile): BarPieCardProps | undefined {
  const results = election.Secenekler ?? [];
  if (results.length === 0) return undefined;

  return {
    title: electionOption(election, t).label,
    barData: results.map(({ Secenek, OySayisi }, index) => ({
      label: Secenek,
      value: OySayisi ?? 0,
      color: graphColorAt(index),
    })),
    pieData: results.map(({ Secenek, Oran }, index) => ({
      label: `${Secenek} (${Oran ?? 0}%)`,
      value: Oran ?? 0,
      color: graphColorAt(index),
    })),
  };
}
