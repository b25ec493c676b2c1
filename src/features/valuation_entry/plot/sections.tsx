import { plotTypeList, structuralSituationList } from '@/core/options';
import { squareMeters } from '@/core/reference';
import { ChoiceField, type FormProps, FormSection, NumberField } from '../form';
import { limits } from '../limits';
import type { PlotValues } from './values';

// The cards that the wizard and the edit form both show.

interface SectionProps extends FormProps<PlotValues> {
  /** Marks the choice as required. */
  isRequired?: boolean;
}

interface AreaFieldProps extends FormProps<PlotValues> {
  /** Shown in place of an empty area. */
  emptyArea?: string;
}

function AreaField({ form, emptyArea }: AreaFieldProps) {
  return (
    <NumberField
      form={form}
      name="area"
      title="area"
      unit={squareMeters}
      value={({ area }) => area || emptyArea}
      bounds={limits.plot.area}
      amount={5}
      allowDecimal
      isRequired
    />
  );
}

export function BasicSection({ form, isRequired, emptyArea }: SectionProps & AreaFieldProps) {
  return (
    <FormSection title="basic_plot_info" infoKey="basicPlotInfo">
      <ChoiceField
        form={form}
        name="plotType"
        title="valuation_land_type"
        options={plotTypeList}
        isRequired={isRequired}
      />
      <AreaField form={form} emptyArea={emptyArea} />
    </FormSection>
  );
}

export function StructureSection({ form, isRequired }: SectionProps) {
  return (
    <FormSection title="valuation_usage_status" infoKey="structuralSituation">
      <ChoiceField
        form={form}
        name="structuralSituation"
        title="valuation_land_structure"
        options={structuralSituationList}
        isRequired={isRequired}
      />
    </FormSection>
  );
}
