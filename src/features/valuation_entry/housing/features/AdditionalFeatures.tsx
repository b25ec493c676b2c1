import { useEffect } from 'react';
import { energyCertificateList, heatingSystemList, landscapeList } from '@/core/options';
import { ChoiceField, type FormProps, FormSection, MultipleChoiceField, onlyCodes, useValues } from '../../form';
import { facadeFlags, flaggedCodes } from '../../wizard/listingCodes';
import { useListingAtPoint } from '../../wizard/useListing';
import { FacadesSection } from '../sections';
import { type HousingWizardValues, isInTurkey } from '../values';

export function AdditionalFeatures({ form }: FormProps<HousingWizardValues>) {
  const { commonFeatures } = useValues(form);
  const listing = useListingAtPoint();

  useEffect(() => {
    const facades = listing && flaggedCodes(listing, facadeFlags);
    if (facades) form.fill({ facades });
  }, [form, listing]);

  return (
    <>
      {commonFeatures?.Facade && <FacadesSection form={form} />}
      <FormSection title="views_landscape" infoKey="viewsLandscape">
        <MultipleChoiceField
          form={form}
          name="landscapes"
          title="step3_help_h4_view"
          options={(t, values) => onlyCodes(landscapeList(t, values.countryId), values.landscapesData)}
        />
      </FormSection>
      <FormSection title="building_systems" infoKey="buildingSystems">
        <ChoiceField
          form={form}
          name="heatingSystem"
          title="step3_heatingSystem_label"
          options={(t, values) => onlyCodes(heatingSystemList(t, values.countryId), values.heatingSystemData)}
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
