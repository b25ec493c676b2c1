import { useEffect, useEffectEvent } from 'react';
import { useDataContext, useLanguageContext, useMapContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { ComparableDetailRecord } from '@/core/records/listing';
import type { Form } from '../form';
import { setField } from '../form/fieldProps';
import { type FlagCodes, flaggedCodes } from './listingCodes';

const NOTICE_DELAY_MS = 500;

/** The listing last found by its web address, for as long as the map's point is exactly that listing's. */
export function useListingAtPoint(): ComparableDetailRecord | undefined {
  const { comparableData } = useDataContext();
  const coordinate = useMapContext().point?.coordinate;
  if (!comparableData || !coordinate) return undefined;

  const { Lat, Lon } = comparableData;
  return Number(Lat) === coordinate.latitude && Number(Lon) === coordinate.longitude ? comparableData : undefined;
}

/** Fills the form from the listing that opened the wizard and tells the user so; anew whenever `trigger` changes. */
export function useListingPrefill(
  listing: ComparableDetailRecord | undefined,
  fill: (listing: ComparableDetailRecord) => void,
  trigger: unknown,
): void {
  const { t } = useLanguageContext();
  const fillNow = useEffectEvent(fill);
  const tell = useEffectEvent(() => showMessage({ message: t.locale.form_prefilled, type: 'success' }));

  useEffect(() => {
    if (!listing) return;
    fillNow(listing);
    const timer = setTimeout(() => tell(), NOTICE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [listing, trigger]);
}

/** Each time its page opens, a multiple choice that is empty takes the flags of the listing found at the point. */
export function useListedChoices<Name extends string, Values extends Record<Name, readonly number[]>>(
  form: Form<Values>,
  name: Name,
  flags: FlagCodes,
): void {
  const listing = useListingAtPoint();

  useEffect(() => {
    const codes = listing && flaggedCodes(listing, flags);
    if (codes && form.get()[name].length === 0) setField(form, name, codes);
  }, [listing, form, name, flags]);
}
