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

/** By a listing's `PropertyTypeId`. */
const housingTypes: Partial<Record<number, HousingType>> = { 1: HousingType.Detached, 2: HousingType.Flat };

/** 0 stands for a figure that nobody gave. */
const listedNumber = (value: number | null | undefined) => (value ? String(value) : undefined);

const sharedValues = (listing: ComparableDetailRecord) => ({
  housingType: housingTypes[listing.PropertyTypeId ?? 0],
  numberOfRooms: listedNumber(listing.Room),
  numberOfHalls: listing.LivingRoom?.toString(),
  buildingFloors: listedNumber(listing.FloorCount),
  floorLocation: listing.FloorNumber?.toString(),
  landscapes: flaggedCodes(listing, viewFlags),
  facades: flaggedCodes(listing, facadeFlags),
});

export const valuesOfOpening = (listing: ComparableDetailRecord) => ({
  ...sharedValues(listing),
  numberOfBathrooms: listedNumber(listing.BathRoom ?? listing.Bathroom),
  grossArea: listedNumber(listing.Area ?? listing.ComparableArea),
  terraceArea: listing.ExtraArea?.toString(),
  buildingAge: listedAge(listing),
  heatingSystem: listing.HeatType ?? undefined,
  possibilities: among(routeFacilities, flaggedCodes(listing, facilityFlags)),
});

export const valuesOfFound = (listing: ComparableDetailRecord) => ({
  ...sharedValues(listing),
  numberOfBathrooms: listedNumber(listing.BathRoom),
  grossArea: listedNumber(listing.Area),
  buildingAge: listing.BuildYear ? String(Math.max(0, new Date().getFullYear() - listing.BuildYear)) : undefined,
  heatingSystem: listing.HeatType ?? undefined,
  possibilities: flaggedCodes(listing, facilityFlags),
});
