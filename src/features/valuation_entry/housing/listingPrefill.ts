import { HousingType, heatingSystemList } from '@/core/options';
import type { ComparableDetailRecord } from '@/core/records/listing';
import type { LanguageFile } from '@/locales';
import { type Form, fieldText, givenValues, knownCode } from '../form';
import { boundsOf, limits } from '../limits';
import {
  among,
  facadeFlags,
  facilityFlags,
  flaggedCodes,
  listedAge,
  routeFacilities,
  viewFlags,
} from '../wizard/listingCodes';
import { type HousingValues, isDetached } from './values';

/** By a listing's `PropertyTypeId`. */
const housingTypes: Partial<Record<number, HousingType>> = { 1: HousingType.Detached, 2: HousingType.Flat };

function sharedValues(listing: ComparableDetailRecord) {
  return {
    housingType: housingTypes[listing.PropertyTypeId ?? 0],
    floorLocation: listing.FloorNumber?.toString(),
    landscapes: flaggedCodes(listing, viewFlags),
  };
}

/** The listing that opened the wizard replaces whatever the form holds. */
export function fillFromRouteListing(form: Form<HousingValues>, listing: ComparableDetailRecord): void {
  form.set(
    givenValues({
      ...sharedValues(listing),
      numberOfRooms: fieldText(listing.Room),
      numberOfHalls: fieldText(listing.LivingRoom),
      numberOfBathrooms: fieldText(listing.BathRoom ?? listing.Bathroom),
      grossArea: fieldText(listing.Area ?? listing.ComparableArea),
      terraceArea: listing.ExtraArea?.toString(),
      buildingAge: listedAge(listing),
      buildingFloors: fieldText(listing.FloorCount),
      heatingSystem: listing.HeatType ?? undefined,
      facades: flaggedCodes(listing, facadeFlags),
      possibilities: among(routeFacilities, flaggedCodes(listing, facilityFlags)),
    }),
  );
}

/** The listing that the search found at the point fills only what nobody has set. */
export function fillFromFoundListing(
  form: Form<HousingValues>,
  listing: ComparableDetailRecord,
  t: LanguageFile,
): void {
  const { BuildYear } = listing;
  const values = form.get();

  if (!form.isSet('floorLocation')) {
    form.setDefaults({ floorLocation: String(boundsOf(limits.house.floorCount, isDetached(values)).min) });
  }
  form.fill(
    givenValues({
      ...sharedValues(listing),
      numberOfRooms: listing.Room?.toString(),
      numberOfHalls: listing.LivingRoom?.toString(),
      numberOfBathrooms: listing.BathRoom?.toString(),
      grossArea: listing.Area?.toString(),
      buildingAge: BuildYear ? String(Math.max(0, new Date().getFullYear() - BuildYear)) : undefined,
      buildingFloors: listing.FloorCount?.toString(),
      heatingSystem: knownCode(heatingSystemList(t), listing.HeatType),
      possibilities: flaggedCodes(listing, facilityFlags),
    }),
  );
}
