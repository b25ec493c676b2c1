import { CommercialType, IN_COMPLEX } from '@/core/options';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { among, facilityFlags, flaggedCodes, listedAge, routeFacilities, viewFlags } from '../../wizard/listingCodes';

/** The `PropertyType` of an office's listing. */
const LISTED_OFFICE = 'Büro & Ofis';

/**
 * The views and facilities that are filled in from the listing that opened the wizard. The form holds them in this
 * order.
 */
const takenViews = [50, 70, 60, 80, 90];
const takenFacilities = routeFacilities.filter((code) => code !== IN_COMPLEX);

const typeOf = (listedCode: number | null | undefined) =>
  Object.values(CommercialType).find((code) => code === Number(listedCode));

export function valuesOfFound(listing: ComparableDetailRecord) {
  return {
    commercialType: typeOf(listing.Type),
    floorLocation: listing.FloorNumber?.toString(),
    floorCount: listing.FloorCount?.toString(),
    landscapes: flaggedCodes(listing, viewFlags),
    possibilities: flaggedCodes(listing, facilityFlags),
  };
}

export function valuesOfOpening(listing: ComparableDetailRecord) {
  // A first guess from the name of the listing's type. If the listing has a code for the type, the code is used
  // instead.
  const guessedType = listing.PropertyType === LISTED_OFFICE ? CommercialType.Office : undefined;

  return {
    commercialType: typeOf(listing.PropertyTypeId) ?? guessedType,
    grossArea: (listing.Area ?? listing.ComparableArea)?.toString(),
    terraceArea: listing.ExtraArea?.toString(),
    numberOfRooms: listing.Room?.toString(),
    numberOfHalls: listing.LivingRoom?.toString(),
    buildingAge: listedAge(listing),
    floorCount: listing.FloorCount?.toString(),
    floorLocation: listing.FloorNumber?.toString(),
    landscapes: among(takenViews, flaggedCodes(listing, viewFlags)),
    possibilities: among(takenFacilities, flaggedCodes(listing, facilityFlags)),
  };
}
