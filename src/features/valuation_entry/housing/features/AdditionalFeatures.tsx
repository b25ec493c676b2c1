import { energyCertificateList } from '@/core/options';
import { ChoiceField, type FormProps, FormSection, MultipleChoiceField, useValues } from '../../form';
import { FacadesSection } from '../sections';
import { type HousingWizardValues, isInTurkey } from '../values';
import { heatingOptions, viewOptions } from './usualValues';

export function AdditionalFeatures({ form }: FormProps<HousingWizardValues>) {
  const { commonFeatures } = useValues(form);

  return (
    <>
      {commonFeatures?.Facade && <FacadesSection form={form} />}
      <FormSection title="views_landscape" infoKey="viewsLandscape">
        <MultipleChoiceField form={form} name="landscapes" title="step3_help_h4_view" options={viewOptions} />
      </FormSection>
      <FormSection title="building_systems" infoKey="buildingSystems">
        <ChoiceField
          form={form}
          name="heatingSystem"
          title="step3_heatingSystem_label"
          options={heatingOptions}
          isRequired
        />
        <ChoiceField
          form={form}
          name="energyCertificate"
          title="step3_enrgyCertType_label"
          options={energyCertificateList}
          isShown={(values) => !isInTurkey(values)}
          isRequired
        />
      </FormSection>
    </>
  );
}
