import { FloorType, OfficeType } from '@/core/options';
import { defineEditForm } from '../edit/definition';
import { type FormProps, FormSection, useValues } from '../form';
import { limits } from '../limits';
import { editedCommercialRecord } from './commercialRecord';
import { AreaInformation } from './sections/AreaInformation';
import {
  BuildingFields,
  BuildingSection,
  type FloorBounds,
  StreetLevelField,
  UnitTypeField,
} from './sections/building';
import { FeatureSections, SurroundingsSections } from './sections/features';
import { storedCommercialValues } from './storedValues';
import { type CommercialValues, isWarehouse } from './values';

/** These bounds are never narrower than the wizard's, so that the form accepts every stored value. */
const floorBounds: FloorBounds = {
  floorCount: ({ unitType }) => ({
    min: limits.commercial.floorCount.min(false),
    max: limits.commercial.floorCount.max(unitType === OfficeType.Detached),
  }),
  floorLocation: () => limits.commercial.floorLocation,
};

function PropertyModalCommercial({ form }: FormProps<CommercialValues>) {
  const values = useValues(form);

  return (
    <>
      {!isWarehouse(values) && (
        <FormSection title="commercial_type_info" infoKey="commercialTypeInfo">
          <UnitTypeField form={form} />
        </FormSection>
      )}
      {values.commercialType !== undefined && (
        <BuildingSection form={form}>
          <StreetLevelField form={form} />
          <BuildingFields form={form} floorBounds={floorBounds} />
        </BuildingSection>
      )}
      {!isWarehouse(values) && <AreaInformation form={form} />}
      <SurroundingsSections form={form} />
      {isWarehouse(values) && <AreaInformation form={form} />}
      <FeatureSections form={form} viewsTitle="step3_view_label" facilitiesTitle="step3_poss_label" />
    </>
  );
}

export const commercialEditForm = defineEditForm({
  fromStored: storedCommercialValues,
  Fields: PropertyModalCommercial,
  toPropertyRecord: editedCommercialRecord,
  unfilled: { PropertyFloorType: FloorType.Single, FloorCount: 0 },
  failureLog: 'Error starting commercial valuation:',
});
