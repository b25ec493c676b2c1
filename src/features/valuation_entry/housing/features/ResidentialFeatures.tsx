import { View } from 'react-native';
import { LoadingIndicator, sharedStyles } from '@/components';
import { useLanguageContext, useStore } from '@/contexts';
import { housingTypeList } from '@/core/options';
import { ChoiceField, type FormProps, FormSection } from '../../form';
import { wizardMeasures } from '../measures';
import { ConditionSection, MeasureSections } from '../sections';
import type { HousingWizardValues } from '../values';
import { apartmentTypeOptions } from './usualValues';

export function ResidentialFeatures({ form }: FormProps<HousingWizardValues>) {
  const { t } = useLanguageContext();
  const { awaited } = useStore(form.validity);

  if (awaited > 0) {
    return (
      <View style={sharedStyles.centerScreen}>
        <LoadingIndicator text={t.locale.get_data} />
      </View>
    );
  }

  return (
    <>
      <FormSection title="property_type" infoKey="propertyType">
        <ChoiceField
          form={form}
          name="housingType"
          title="step2_residential_type"
          options={housingTypeList}
          isRequired
        />
        <ChoiceField
          form={form}
          name="apartmentType"
          title="step2_residential_type2"
          options={apartmentTypeOptions}
          isShown={(values) => apartmentTypeOptions(t, values).length > 0}
          isRequired
        />
      </FormSection>
      <ConditionSection form={form} isRequired />
      <MeasureSections form={form} measures={wizardMeasures} />
    </>
  );
}
