/*
 * Maps a listing's record to values for the housing form: numbers become text, and the facade,
 * view and facility flags become codes. `valuesOfOpening` starts from the result of
 * `valuesOfFound`, so a change to the shared mapping reaches both. A plain figure that the listing
 * lacks comes out as `undefined`, not as empty text.
 */
import { HousingType } from '@/core/options';
import type { ComparableDetailRecord } from '@/core/records/listing';
import {
  among,
  facadeFlags,
  facilityFlags,
  flaggedCodes,
  listedAge,
  routeFacilities,
  viewFlags,
} from '../wizard/listingCodes';

/** The type of home for each `PropertyTypeId` of a listing. */
const housingTypes: Partial<Record<number, HousingType>> = { 1: HousingType.Detached, 2: HousingType.Flat };

/** A number of the listing as a field's text. 0 means that the number is not known. */
const listedNumber = (value: number | null | undefined) => (value ? String(value) : undefined);

/**
 * The hall count and the floor number bypass `listedNumber` because 0 is a real answer there:
 * `FloorNumber` 0 gives "0", while `FloorCount` 0 gives `undefined`.
 */
export const valuesOfFound = (listing: ComparableDetailRecord) => ({
  housingType: housingTypes[listing.PropertyTypeId ?? 0],
  numberOfRooms: listedNumber(listing.Room),
  numberOfHalls: listing.LivingRoom?.toString(),
  numberOfBathrooms: listedNumber(listing.BathRoom ?? listing.Bathroom),
  grossArea: listedNumber(listing.Area ?? listing.ComparableArea),
  buildingAge: listedAge(listing),
  buildingFloors: listedNumber(listing.FloorCount),
  floorLocation: listing.FloorNumber?.toString(),
  heatingSystem: listing.HeatType ?? undefined,
  facades: flaggedCodes(listing, facadeFlags),
  landscapes: flaggedCodes(listing, viewFlags),
  possibilities: flaggedCodes(listing, facilityFlags),
});

/**
 * The spread has to stay first: the `possibilities` below replace the ones that it brings.
 */
export const valuesOfOpening = (listing: ComparableDetailRecord) => ({
  ...valuesOfFound(listing),
  terraceArea: listing.ExtraArea?.toString(),
  possibilities: among(routeFacilities, flaggedCodes(listing, facilityFlags)),
});
