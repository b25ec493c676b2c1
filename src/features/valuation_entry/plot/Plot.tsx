import { useScreenParams } from '@/core/navigation';
import { useForm } from '../form';
import type { WizardDefinition, WizardStep } from '../wizard/definition';
import { Wizard } from '../wizard/Wizard';
import { newPlotRecord } from './plotRecord';
import { newPlotValues, type PlotValues } from './values';
import { PlotFeatures } from './wizard/PlotFeatures';
import { usePrefills } from './wizard/usePrefills';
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

/** Values a piece of building land. */
export function Plot() {
  const { valuationParams, activeTab, contactId } = useScreenParams('ValuationAddPlot');
  const form = useForm(newPlotValues);
  usePrefills(form, activeTab === 'trend' ? valuationParams : undefined);

  return <Wizard definition={plotWizard} form={form} contactId={contactId} />;
}
