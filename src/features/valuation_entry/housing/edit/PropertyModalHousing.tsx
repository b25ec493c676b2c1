import { useEffect } from 'react';
import { View } from 'react-native';
import { LoadingIndicator } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import {
  apartmentTypeList,
  energyCertificateList,
  heatingSystemList,
  isIberian,
  landscapeList,
  possibilityList,
} from '@/core/options';
import { useFirstWait, useRequest } from '@/core/requests';
import { defineEditForm, type EditFieldsProps } from '../../edit/definition';
import { ChoiceField, FormSection, MultipleChoiceField, useStepLoading } from '../../form';
import { fetchCommonFeatures } from '../api';
import { editedHousingRecord, storedHousingValues } from '../housingRecord';
import { editMeasures } from '../measures';
import { ConditionSection, FacadesSection, MeasureSections } from '../sections';
import { type HousingValues, isFlat } from '../values';

function PropertyModalHousing({ form, stored }: EditFieldsProps<HousingValues>) {
  const { t } = useLanguageContext();
  const { windowHeight } = useThemeContext();
  const { Latitude: Lat, Longitude: Lon } = stored;
  const country = stored.CountryId ?? undefined;

  const { data: commonFeatures, isLoading } = useRequest((signal) => fetchCommonFeatures({ Lat, Lon }, signal));
  useEffect(() => form.know('usual', { commonFeatures }), [form, commonFeatures]);

  const isAwaited = useFirstWait('the usual ranges', isLoading);
  useStepLoading(form, isAwaited);

  if (isAwaited) {
    return (
      <View style={{ height: windowHeight * 0.6, justifyContent: 'center' }}>
        <LoadingIndicator text={t.locale.get_data} />
      </View>
    );
  }

  return (
    <>
      <FormSection title="property_type" infoKey="propertyType">
        <ChoiceField
          form={form}
          name="apartmentType"
          title="step2_residential_type2"
          options={() => apartmentTypeList(t, country)}
          isShown={isFlat}
        />
      </FormSection>
      <ConditionSection form={form} />
      <MeasureSections form={form} measures={editMeasures(stored)} />
      <FormSection title="building_systems" infoKey="buildingSystems">
        <ChoiceField
          form={form}
          name="heatingSystem"
          title="valuation_housing_heat"
          options={() => heatingSystemList(t, country)}
        />
        <ChoiceField
          form={form}
          name="energyCertificate"
          title="step3_help_h4_enrgSystem"
          options={energyCertificateList}
          isShown={isIberian(country)}
        />
      </FormSection>
      <FormSection title="views_landscape" infoKey="viewsLandscape">
        <MultipleChoiceField
          form={form}
          name="landscapes"
          title="step3_view_label"
          options={() => landscapeList(t, country)}
        />
      </FormSection>
      <FacadesSection form={form} />
      <FormSection title="property_features" infoKey="possibilities">
        <MultipleChoiceField
          form={form}
          name="possibilities"
          title="step3_poss_label"
          options={() => possibilityList(t, country)}
        />
      </FormSection>
    </>
  );
}

export const housingEditForm = defineEditForm({
  fromStored: storedHousingValues,
  Fields: PropertyModalHousing,
  toPropertyRecord: editedHousingRecord,
  unfilled: { Room: 0, LivingRoom: 0, BathRoom: 1 },
  failureLog: 'Error starting housing valuation:',
});
