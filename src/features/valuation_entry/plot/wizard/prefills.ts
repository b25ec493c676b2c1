import type { ComparableDetailRecord } from '@/core/records/listing';
import type { ZoningRecord } from '@/services/geography';
import { fieldText, givenValues } from '../../form';
import { flaggedCodes, viewFlags } from '../../wizard/listingCodes';
import type { PlotValues } from '../values';

/** How a plan says that it sets no height. */
const FREE_HEIGHT = 'SERBEST';

/** The area of a listing that gave none. */
const NO_AREA = '0';

/** The number that a plan's text begins with, as in "12.50 m" or "0,40", in the form that every language reads alike. */
function plannedNumber(text: string | null | undefined): string | undefined {
  const number = Number.parseFloat(fieldText(text).replace(',', '.'));
  return Number.isNaN(number) ? undefined : String(number);
}

/** What the plan in force states. Nothing is derived from it: a height brings no floors. */
export function valuesOfZoningPlan(zoning: ZoningRecord | undefined): Partial<PlotValues> {
  const { EMSAL, KAKS, HMAX, KAT_ADEDI, MAKS_TAKS } = zoning?.features?.at(-1)?.attributes ?? {};

  return givenValues({
    maximumHeight: plannedNumber(HMAX),
    isFreeMaximumHeight: HMAX === FREE_HEIGHT || undefined,
    maximumFloorPermit: plannedNumber(KAT_ADEDI),
    taks: plannedNumber(MAKS_TAKS),
    kaks: plannedNumber(KAKS) ?? plannedNumber(EMSAL),
  });
}

const listedNumber = (value: number | null | undefined) => (value ? String(value) : undefined);

/** The listing that opened the wizard replaces whatever the form holds. */
export function valuesOfRouteListing(listing: ComparableDetailRecord): Partial<PlotValues> {
  return givenValues({
    area: fieldText(listing.Area ?? listing.ComparableArea ?? NO_AREA),
    maximumHeight: listedNumber(listing.Gabari),
    kaks: listedNumber(listing.Kaks),
    landscapes: flaggedCodes(listing, viewFlags),
  });
}

/** The listing that the search found at the point fills only gaps. */
export function valuesOfFoundListing(listing: ComparableDetailRecord, values: PlotValues): Partial<PlotValues> {
  return givenValues({
    area: values.area === NO_AREA ? fieldText(listing.Area ?? 10) : undefined,
    maximumHeight: values.maximumHeight || listedNumber(listing.Gabari),
    kaks: values.kaks || listedNumber(listing.Kaks),
  });
}
