import { useScreenParams } from '@/core/navigation';
import { useFirstWait } from '@/core/requests';
import { useForm } from '../form';
import type { WizardDefinition, WizardStep } from '../wizard/definition';
import { useListings } from '../wizard/useListings';
import { useWizardPlace } from '../wizard/useWizardPlace';
import { Wizard } from '../wizard/Wizard';
import { newCommercialRecord } from './commercialRecord';
import { AreaInformation } from './sections/AreaInformation';
import { type CommercialValues, newCommercialValues, withUnitType } from './values';
import { valuesOfFound, valuesOfOpening } from './wizard/listingPrefill';
import { Possibilities } from './wizard/Possibilities';
import { TypeInformation } from './wizard/TypeInformation';
import { useStreetShape } from './wizard/useStreetShape';

const commercialStepList: WizardStep<CommercialValues>[] = [
  { label: 'valuation_steps_property', content: TypeInformation },
  { label: 'valuation_steps_view', content: AreaInformation },
  { label: 'valuation_steps_facilities', content: Possibilities },
];

const LAST_STEP = 1 + commercialStepList.length;

const commercialWizard: WizardDefinition<CommercialValues> = {
  kind: 'commercial',
  steps: () => commercialStepList,
  toPropertyRecord: newCommercialRecord,
};

/** The wizard that values a shop, an office or a warehouse. */
export function Commercial() {
  const { valuationParams, contactId } = useScreenParams('ValuationAddCommercial');
  const location = useWizardPlace(valuationParams);
  const form = useForm(newCommercialValues, { complete: withUnitType });
  const isLookingUpStreet = useStreetShape(form, location);
  useListings(form, location, valuesOfFound, valuesOfOpening);

  const isAwaiting = useFirstWait(location.placeFrom(LAST_STEP), isLookingUpStreet);
  return (
    <Wizard
      definition={commercialWizard}
      form={form}
      location={location}
      contactId={contactId}
      isAwaiting={isAwaiting}
    />
  );
}
