import { landLandscapeList, type SelectOption } from '@/core/options';
import type { LanguageFile, TextKey } from '@/locales';
import { type FormProps, FormSection, MultipleChoiceField } from '../form';
import type { GroundValues } from './groundValues';

interface ViewsSectionProps extends FormProps<GroundValues> {
  /** The title of the choice. */
  title?: TextKey;
}

export function ViewsSection({ form, title = 'step3_view_label' }: ViewsSectionProps) {
  return (
    <FormSection title="views_landscape" infoKey="landscapes">
      <MultipleChoiceField form={form} name="landscapes" title={title} options={landLandscapeList} />
    </FormSection>
  );
}

interface FacilitiesSectionProps extends ViewsSectionProps {
  options: (t: LanguageFile) => SelectOption<number>[];
}

export function FacilitiesSection({ form, options, title = 'valuation_housing_facilities' }: FacilitiesSectionProps) {
  return (
    <FormSection title="property_features" infoKey="possibilities">
      <MultipleChoiceField form={form} name="possibilities" title={title} options={options} />
    </FormSection>
  );
}
