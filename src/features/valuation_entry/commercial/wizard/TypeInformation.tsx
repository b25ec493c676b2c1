import { commercialTypeList, OfficeType } from '@/core/options';
import { ChoiceField, type FormProps, FormSection } from '../../form';
import { floorNumberBounds, limits } from '../../limits';
import {
  BuildingFields,
  BuildingSection,
  type FloorBounds,
  StreetLevelField,
  UnitTypeField,
} from '../sections/building';
import type { CommercialValues } from '../values';

const floorBounds: FloorBounds = {
  floorCount: ({ unitType }) => ({
    min: limits.commercial.floorCount.min(unitType === OfficeType.InFlat),
    max: limits.commercial.floorCount.max(unitType === OfficeType.Detached),
  }),
  floorLocation: ({ floorCount }) => floorNumberBounds(limits.commercial.floorLocation, floorCount),
};

export function TypeInformation({ form }: FormProps<CommercialValues>) {
  return (
    <>
      <FormSection title="commercial_type_info" infoKey="commercialTypeInfo">
        <ChoiceField
          form={form}
          name="commercialType"
          title="step2_helpers_type_commercial_h4"
          options={commercialTypeList}
          isRequired
        />
        <UnitTypeField form={form} isRequired />
      </FormSection>
      <BuildingSection form={form}>
        <BuildingFields form={form} floorBounds={floorBounds} />
        <StreetLevelField form={form} isRequired />
      </BuildingSection>
    </>
  );
}
