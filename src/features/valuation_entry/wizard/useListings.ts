import { useEffect, useEffectEvent } from 'react';
import { useLanguageContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import type { ComparableDetailRecord } from '@/core/records/listing';
import type { Form } from '../form';
import type { WizardPlace } from './useWizardPlace';

const NOTICE_DELAY_MS = 500;

type ValuesOf<Values> = (listing: ComparableDetailRecord) => Parameters<Form<Values>['know']>[1];

/**
 * Fills the form from two listings: the one found at the place, and the one that opened the wizard. Tells the user
 * about the second.
 */
export function useListings<Values>(
  form: Form<Values>,
  { foundListing, openingListing }: WizardPlace,
  valuesOfFound: ValuesOf<Values>,
  valuesOfOpening = valuesOfFound,
): void {
  const { t } = useLanguageContext();
  const tell = useEffectEvent(() => showMessage({ message: t.locale.form_prefilled, type: 'success' }));

  useEffect(
    () => form.know('foundListing', foundListing ? valuesOfFound(foundListing) : {}),
    [form, foundListing, valuesOfFound],
  );
  useEffect(
    () => form.know('openingListing', openingListing ? valuesOfOpening(openingListing) : {}),
    [form, openingListing, valuesOfOpening],
  );

  useEffect(() => {
    if (!openingListing) return;
    const timer = setTimeout(() => tell(), NOTICE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [openingListing]);
}
