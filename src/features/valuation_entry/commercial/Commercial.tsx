import { useEffect } from 'react';
import { useLanguageContext } from '@/contexts';
import { useScreenParams } from '@/core/navigation';
import { useForm } from '../form';
import type { WizardDefinition, WizardStep } from '../wizard/definition';
import { useListingAtPoint, useListingPrefill } from '../wizard/useListing';
import { Wizard } from '../wizard/Wizard';
import { newCommercialRecord } from './commercialRecord';
import { AreaInformation } from './sections/AreaInformation';
import { type CommercialValues, newCommercialValues } from './values';
import { fillFromFoundListing, fillFromRouteListing, guessTypeFromListing } from './wizard/listingPrefill';
import { Possibilities } from './wizard/Possibilities';
import { TypeInformation } from './wizard/TypeInformation';
import { useStreetShape } from './wizard/useStreetShape';

const commercialStepList: WizardStep<CommercialValues>[] = [
  { label: 'valuation_steps_property', content: TypeInformation },
  { label: 'valuation_steps_view', content: AreaInformation },
  { label: 'valuation_steps_facilities', content: Possibilities },
];

const commercialWizard: WizardDefinition<CommercialValues> = {
  kind: 'commercial',
  steps: () => commercialStepList,
  toPropertyRecord: newCommercialRecord,
};

/** Values a shop, an office or a warehouse. */
export function Commercial() {
  const { valuationParams, activeTab, contactId } = useScreenParams('ValuationAddCommercial');
  const { t } = useLanguageContext();
  const foundListing = useListingAtPoint();
  const form = useForm(newCommercialValues);
  useStreetShape(form);

  // In this order: where two sources know a value, the later one wins.
  useEffect(() => {
    if (valuationParams && activeTab === 'trend') guessTypeFromListing(form, valuationParams);
  }, [form, valuationParams, activeTab]);
  useEffect(() => {
    if (foundListing) fillFromFoundListing(form, foundListing);
  }, [form, foundListing]);
  useListingPrefill(valuationParams, (listing) => fillFromRouteListing(form, listing), t);

  return <Wizard definition={commercialWizard} form={form} contactId={contactId} />;
}
