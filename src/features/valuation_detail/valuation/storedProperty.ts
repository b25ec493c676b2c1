import { type Coordinate, isValidCoordinate } from '@/core/geometry';
import { getLanguageCodeForShare, slugify } from '@/core/links';
import { CommercialType, LandType } from '@/core/options';
import type { PropertyRecord } from '@/core/records/property';
import type { SellerLeadGeoInfo } from '@/core/records/sellerLead';
import { Levels, ValuationType } from '@/core/reference';
import { settings } from '@/core/settings';
import { shareOf } from './ownershipShare';

/** The category as a number. The service may send it as a text. */
export const categoryOf = ({ PropertyCategory }: PropertyRecord) => Number(PropertyCategory);

const LAND_TYPES: number[] = [LandType.Field, LandType.Vineyard];

/** Whether the property is a field or a vineyard. An olive grove counts as a plot. */
export function isFarmland(property: PropertyRecord): boolean {
  return categoryOf(property) === ValuationType.LandPlot && LAND_TYPES.includes(Number(property.Type));
}

/** The square metres that a price is divided by. A shop is measured by its ground floor. */
function areaOf(property: PropertyRecord): number {
  const isShop = categoryOf(property) === ValuationType.Commercial && Number(property.Type) === CommercialType.Shop;
  return isShop ? Math.trunc(property.GroundFloorClosedArea ?? 0) : (property.Area ?? 0);
}

/**
 * The area that the property's value is for. If the title deed is shared, both the value and the area are those of the
 * owned share.
 */
export function calculateEffectiveArea(property: PropertyRecord): number {
  return areaOf(property) * (shareOf(property.OwnedShareArea, property.TotalShareArea) ?? 1);
}

export function coordinateOf({ Latitude, Longitude }: PropertyRecord): Coordinate | undefined {
  const coordinate = { latitude: Number(Latitude), longitude: Number(Longitude) };
  return coordinate.latitude && coordinate.longitude && isValidCoordinate(coordinate) ? coordinate : undefined;
}

export function photosOf(files: PropertyRecord['Files']): string[] {
  try {
    const list: unknown = JSON.parse(files || '[]');
    return Array.isArray(list) ? list.filter((address) => typeof address === 'string') : [];
  } catch (error) {
    console.error('Error parsing immovable files JSON:', error);
    return [];
  }
}

export function shareLinkOf({ Id, Address }: PropertyRecord, language: number): string {
  return `${settings.websiteUrl}/${getLanguageCodeForShare(language)}/properties/${Id}/${slugify(Address ?? '')}`;
}

export function geoInfoOf(property: PropertyRecord): SellerLeadGeoInfo {
  return {
    propertyType: property.PropertyCategory ?? undefined,
    countryId: property.CountryId ?? undefined,
    cityId: property.CityId ?? undefined,
    countryName: property.CountryName ?? undefined,
    cityName: property.CityName ?? undefined,
    countyId: property.CountyId ?? undefined,
    level: Levels.District,
    latitude: property.Latitude ?? undefined,
    longitude: property.Longitude ?? undefined,
    districtId: property.DistrictId ?? undefined,
    districtName: property.DistrictName ?? undefined,
    countyName: property.CountyName ?? undefined,
  };
}
