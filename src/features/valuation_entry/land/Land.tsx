/*
 * Sets up the wizard for land: its steps, the conversion to a property record and the form that
 * all steps share. `Land` creates the form, lets the parcel look-up and the listings work on it
 * for the current place, and passes everything to `Wizard`. Estimates are dropped when the place
 * changes.
 */
import { useEffect } from 'react';
import { useScreenParams } from '@/core/navigation';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { useFirstWait } from '@/core/requests';
import { useForm } from '../form';
import { useParcelArea } from '../ground/useParcelArea';
import type { WizardDefinition, WizardStep } from '../wizard/definition';
import { flaggedCodes, viewFlags } from '../wizard/listingCodes';
import { useListings } from '../wizard/useListings';
import { useWizardPlace } from '../wizard/useWizardPlace';
import { Wizard } from '../wizard/Wizard';
import { newLandRecord } from './landRecord';
import { AdditionalFeatures, CropInformation, LandFeatures } from './pages';
import { forgetEstimates } from './sections';
import { hasCrops, type LandValues, newLandValues } from './values';

const cropStep: WizardStep<LandValues> = { label: 'valuation_steps_product', content: CropInformation };

/**
 * Worked out from the current values, so the list grows from two steps to three once `hasCrops`
 * holds. The crop step goes in the middle, which moves the features step from second to third.
 */
const landStepList = (values: LandValues): WizardStep<LandValues>[] => [
  { label: 'valuation_steps_field', content: LandFeatures },
  ...(hasCrops(values) ? [cropStep] : []),
  { label: 'valuation_steps_features', content: AdditionalFeatures },
];

const landWizard: WizardDefinition<LandValues> = {
  kind: 'land',
  steps: landStepList,
  toPropertyRecord: newLandRecord,
};

/**
 * An area of 0 counts as unknown and gives `undefined`, not the text "0".
 */
const valuesOfListing = (listing: ComparableDetailRecord) => ({
  area: listing.Area ? String(listing.Area) : undefined,
  landscapes: flaggedCodes(listing, viewFlags),
});

/** The wizard that values a crop field, a vineyard or garden, or an olive grove. */
export function Land() {
  const { valuationParams, contactId } = useScreenParams('ValuationAddLand');
  const location = useWizardPlace(valuationParams);
  const form = useForm(newLandValues);
  const isLookingUpParcel = useParcelArea(form, location);
  useListings(form, location, valuesOfListing);
  // Estimates for one place are not valid for another.
  useEffect(() => forgetEstimates(form), [form, location.placeKey]);

  // Only the parcel look-up can hold the wizard up. `useListings` reports nothing back here, so no
  // step waits for the listings.
  const isAwaiting = useFirstWait(location.placeFrom(2), isLookingUpParcel);
  return (
    <Wizard definition={landWizard} form={form} location={location} contactId={contactId} isAwaiting={isAwaiting} />
  );
}
