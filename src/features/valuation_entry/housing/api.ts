import { endpoints } from '@/core/endpoints';
import type { Coordinate, ParcelInfoRecord } from '@/core/geometry';
import { get, withQuery } from '@/core/http';
import { HousingType } from '@/core/options';
import type {
  CadastralBuilding,
  CadastralUnit,
  CommonFeaturesAnswer,
  ComplexSearchAnswer,
} from '@/core/records/homesAtPoint';

interface CommonFeaturesQuery {
  Lat: number | string | null | undefined;
  Lon: number | string | null | undefined;
  PropertyTypeId?: HousingType;
}

export function fetchCommonFeatures(query: CommonFeaturesQuery, signal: AbortSignal) {
  return get<CommonFeaturesAnswer>(withQuery(endpoints.valuation.commonFeatures, query), { signal });
}

export type AnswersByType = Partial<Record<number, CommonFeaturesAnswer | null>>;

/**
 * Asks about flats and detached houses at the same time. If one request fails, only the other type has an answer. If
 * both fail, returns `null`.
 */
export async function getAllCommonFeatures(point: Coordinate, signal: AbortSignal): Promise<AnswersByType | null> {
  const ask = async (PropertyTypeId: HousingType) => {
    const query = { Lat: point.latitude, Lon: point.longitude, PropertyTypeId };
    const answer = await fetchCommonFeatures(query, signal).catch((error: unknown) => {
      console.warn('Failed to load the common features:', error);
      return null;
    });
    return [PropertyTypeId, answer] as const;
  };
  const answers = await Promise.all(Object.values(HousingType).map(ask));
  return answers.some(([, answer]) => answer) ? Object.fromEntries(answers) : null;
}

export function getProjects({ latitude: lat, longitude: lon }: Coordinate, signal: AbortSignal) {
  return get<ComplexSearchAnswer>(withQuery(endpoints.valuation.complexSearch, { lat, lon }), { silent: true, signal });
}

function askCadastre<Answer>(id: string, signal: AbortSignal) {
  return get<Answer>(withQuery(endpoints.blockParcel.api, { id }), { useCache: true, silent: true, signal });
}

/** Returns what the cadastre lists under an id; `null` if it does not answer. */
async function listFromCadastre<Item>(id: string, signal: AbortSignal): Promise<Item[] | null> {
  const answer = await askCadastre<{ features?: { properties?: Item }[] | null }>(id, signal);
  return answer && (answer.features?.flatMap(({ properties }) => (properties ? [properties] : [])) ?? []);
}

export interface Building extends CadastralBuilding {
  /** The id under which the cadastre lists the building's units. */
  id: string;
}

/** The buildings of the parcel under a point; `null` when the cadastre could not be asked. */
export async function getBuildings(
  { latitude, longitude }: Coordinate,
  signal: AbortSignal,
): Promise<Building[] | null> {
  const answer = await askCadastre<ParcelInfoRecord>(`parsel/${latitude}/${longitude}`, signal);
  const parcel = answer?.properties;
  if (!parcel) return answer && [];

  const parcelId = `${parcel.mahalleId}/${parcel.adaNo}/${parcel.parselNo}`;
  const buildings = await listFromCadastre<CadastralBuilding>(`parsel/blok/${parcelId}`, signal);
  const idOf = ({ blok }: CadastralBuilding) => `parsel/bagimsizbolum/${parcelId}/${blok ?? ''}`;
  return buildings?.map((building) => ({ ...building, id: idOf(building) })) ?? null;
}

export function getApartmentUnits(buildingId: string, signal: AbortSignal) {
  return listFromCadastre<CadastralUnit>(buildingId, signal);
}
