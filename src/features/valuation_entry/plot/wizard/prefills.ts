import type { ComparableDetailRecord } from '@/core/records/listing';
import type { ZoningRecord } from '@/services/geography';
import { fieldText } from '../../form';
import { flaggedCodes, viewFlags } from '../../wizard/listingCodes';

/** The word with which a plan says that it sets no height limit. */
const FREE_HEIGHT = 'SERBEST';

/**
 * Returns the number that a plan's text, such as "12.50 m" or "0,40", begins with. It is written with a decimal point,
 * which the form's fields understand in every language.
 */
function plannedNumber(text: string | null | undefined): string | undefined {
  const number = Number.parseFloat(fieldText(text).replace(',', '.'));
  return Number.isNaN(number) ? undefined : String(number);
}

/** What the plan in force states. Nothing is worked out from it: a height, for example, does not fill in the floors. */
export function valuesOfZoningPlan(zoning: ZoningRecord | undefined) {
  const { EMSAL, KAKS, HMAX, KAT_ADEDI, MAKS_TAKS } = zoning?.features?.at(-1)?.attributes ?? {};

  return {
    maximumHeight: plannedNumber(HMAX),
    isFreeMaximumHeight: HMAX === FREE_HEIGHT || undefined,
    maximumFloorPermit: plannedNumber(KAT_ADEDI),
    taks: plannedNumber(MAKS_TAKS),
    kaks: plannedNumber(KAKS) ?? plannedNumber(EMSAL),
  };
}

const listedNumber = (value: number | null | undefined) => (value ? String(value) : undefined);

export function valuesOfListing(listing: ComparableDetailRecord) {
  return {
    area: listedNumber(listing.Area ?? listing.ComparableArea),
    maximumHeight: listedNumber(listing.Gabari),
    kaks: listedNumber(listing.Kaks),
    landscapes: flaggedCodes(listing, viewFlags),
  };
}
