import { useScreenParams } from '@/core/navigation';
import { useFirstWait } from '@/core/requests';
import { useForm } from '../form';
import { useParcelArea } from '../ground/useParcelArea';
import type { WizardDefinition, WizardStep } from '../wizard/definition';
import { useListings } from '../wizard/useListings';
import { useWizardPlace } from '../wizard/useWizardPlace';
import { Wizard } from '../wizard/Wizard';
import { newPlotRecord } from './plotRecord';
import { newPlotValues, type PlotValues } from './values';
import { PlotFeatures } from './wizard/PlotFeatures';
import { valuesOfListing } from './wizard/prefills';
import { useZoningPlan } from './wizard/useZoningPlan';
import { ZoningInformation } from './wizard/ZoningInformation';

const plotStepList: WizardStep<PlotValues>[] = [
  { label: 'valuation_steps_plot', content: ZoningInformation },
  { label: 'valuation_steps_land', content: PlotFeatures },
];

const plotWizard: WizardDefinition<PlotValues> = {
  kind: 'plot',
  steps: () => plotStepList,
  toPropertyRecord: newPlotRecord,
};

/** The wizard that values a piece of building land. */
export function Plot() {
  const { valuationParams, contactId } = useScreenParams('ValuationAddPlot');
  const location = useWizardPlace(valuationParams);
  const form = useForm(newPlotValues);
  const isLookingUpParcel = useParcelArea(form, location);
  const isLookingUpPlan = useZoningPlan(form, location);
  useListings(form, location, valuesOfListing);
  const isAwaiting = useFirstWait(location.placeFrom(2), isLookingUpParcel || isLookingUpPlan);

  return (
    <Wizard definition={plotWizard} form={form} location={location} contactId={contactId} isAwaiting={isAwaiting} />
  );
}
