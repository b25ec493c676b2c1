import { useScreenParams } from '@/core/navigation';
import { useForm } from '../form';
import type { WizardDefinition, WizardStep } from '../wizard/definition';
import { Wizard } from '../wizard/Wizard';
import { newLandRecord } from './landRecord';
import { AdditionalFeatures, CropInformation, LandFeatures } from './pages';
import { useLandPrefill } from './useLandPrefill';
import { hasCrops, type LandValues, newLandValues } from './values';

const cropStep: WizardStep<LandValues> = { label: 'valuation_steps_product', content: CropInformation };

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

/** Values a crop field, a vineyard or garden, or an olive grove. */
export function Land() {
  const { valuationParams, activeTab, contactId } = useScreenParams('ValuationAddLand');
  const form = useForm(newLandValues);

  useLandPrefill(form, activeTab === 'trend' ? valuationParams : undefined);

  return <Wizard definition={landWizard} form={form} contactId={contactId} />;
}
