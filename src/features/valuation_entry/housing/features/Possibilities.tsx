import { type FormProps, FormSection, MultipleChoiceField } from '../../form';
import type { HousingWizardValues } from '../values';
import { facilityOptions } from './usualValues';

export function Possibilities({ form }: FormProps<HousingWizardValues>) {
  return (
    <FormSection title="property_features" infoKey="possibilities">
      <MultipleChoiceField
        form={form}
        name="possibilities"
        title="valuation_steps_facilities"
        options={facilityOptions}
      />
    </FormSection>
  );
}
