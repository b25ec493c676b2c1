import { possibilityList } from '@/core/options';
import { type FormProps, FormSection, MultipleChoiceField, onlyCodes } from '../../form';
import type { HousingWizardValues } from '../values';

export function Possibilities({ form }: FormProps<HousingWizardValues>) {
  return (
    <FormSection title="property_features" infoKey="possibilities">
      <MultipleChoiceField
        form={form}
        name="possibilities"
        title="valuation_steps_facilities"
        options={(t, values) => onlyCodes(possibilityList(t, values.countryId), values.possibilitiesData)}
      />
    </FormSection>
  );
}
