import type { BreadcrumbRecord, Coordinate } from '@/core/geometry';
import type { ChatRequest } from '@/core/records/chatThread';
import type { UserRecord } from '@/core/records/user';
import { Currencies, Levels } from '@/core/reference';
import type { Languages } from '@/locales';

/** The place that the map shows. */
export interface MapPlace
  extends Partial<Record<'country' | 'city' | 'county' | 'district' | 'point', BreadcrumbRecord>> {
  activeLevel: Levels | undefined;
  address?: string;
}

/** Who asks, and from where. */
export interface Asker {
  user: UserRecord | null;
  location: Coordinate | null;
  userAddress: string | null;
  language: Languages;
  place: MapPlace;
}

export const pointAddress = ({ point, address }: MapPlace) => point?.name || point?.label || address || '';

function selectedPoint(place: MapPlace) {
  const { latitude, longitude } = (place.activeLevel === Levels.Point && place.point?.coordinate) || {};
  return latitude && longitude
    ? { selectedLatitude: latitude, selectedLongitude: longitude, selectedAddress: pointAddress(place) }
    : { selectedLatitude: 0, selectedLongitude: 0 };
}

export function chatRequest(asker: Asker, question: string, threadId = ''): ChatRequest {
  const { user, location, userAddress, language, place } = asker;
  const { country, city, county, district } = place;

  return {
    user_id: user?.information.id.value ?? '',
    thread_id: threadId,
    country: country?.id || 0,
    countryName: country?.label ?? '',
    city: city?.id || 0,
    cityName: city?.label ?? '',
    county: county?.id || 0,
    countyName: county?.label ?? '',
    district: district?.id || 0,
    districtName: district?.label ?? '',
    latitude: location?.latitude ?? 0,
    longitude: location?.longitude ?? 0,
    address: userAddress ?? '',
    language,
    // Always lira, whatever the user's own currency is.
    currency: Currencies.Try,
    level: place.activeLevel,
    ...selectedPoint(place),
    user_message: question,
  };
}
