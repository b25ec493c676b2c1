import { CommercialType, IN_COMPLEX } from '@/core/options';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { type Form, fieldText, givenValues } from '../../form';
import { among, facilityFlags, flaggedCodes, listedAge, routeFacilities, viewFlags } from '../../wizard/listingCodes';
import { type CommercialValues, isShop, setCommercialType } from '../values';

type CommercialForm = Form<CommercialValues>;

/** The `PropertyType` of an office's listing. */
const LISTED_OFFICE = 'Büro & Ofis';

/** What is taken from the listing that opened the wizard, in the order in which it is chosen. */
const takenViews = [50, 70, 60, 80, 90];
const takenFacilities = routeFacilities.filter((code) => code !== IN_COMPLEX);

function takeType(form: CommercialForm, listedCode: number | undefined) {
  const type = Object.values(CommercialType).find((code) => code === Number(listedCode));
  if (type) setCommercialType(form, type);
}

/** A first guess at the type, by its name in the listing that opened the wizard. A code in a listing overrules it. */
export function guessTypeFromListing(form: CommercialForm, { PropertyType }: ComparableDetailRecord): void {
  if (PropertyType === LISTED_OFFICE) setCommercialType(form, CommercialType.Office);
}

/** The listing that the search found at the point replaces only what looks untouched. */
export function fillFromFoundListing(form: CommercialForm, listing: ComparableDetailRecord): void {
  const values = form.get();

  if (['', '0'].includes(values.floorLocation)) form.set({ floorLocation: fieldText(listing.FloorNumber) });
  if (values.floorCount === '1') form.set({ floorCount: fieldText(listing.FloorCount ?? 1) });
  if (isShop(values)) takeType(form, listing.Type ?? undefined);
}

/** The listing that opened the wizard replaces whatever the form holds. */
export function fillFromRouteListing(form: CommercialForm, listing: ComparableDetailRecord): void {
  takeType(form, listing.PropertyTypeId ?? undefined);
  form.set(
    givenValues({
      grossArea: (listing.Area ?? listing.ComparableArea)?.toString(),
      terraceArea: listing.ExtraArea?.toString(),
      numberOfRooms: listing.Room?.toString(),
      numberOfHalls: listing.LivingRoom?.toString(),
      buildingAge: listedAge(listing),
      floorCount: listing.FloorCount?.toString(),
      floorLocation: listing.FloorNumber?.toString(),
      landscapes: among(takenViews, flaggedCodes(listing, viewFlags)),
      possibilities: among(takenFacilities, flaggedCodes(listing, facilityFlags)),
    }),
  );
}
