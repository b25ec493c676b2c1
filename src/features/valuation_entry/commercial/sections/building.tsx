import type { PropsWithChildren } from 'react';
import {
  commercialFloorTypeList,
  commercialLevelList,
  commercialOfficeTypeList,
  commercialStructureConditionList,
  commercialUnitTypeList,
  heatingSystemList,
  OfficeType,
} from '@/core/options';
import { ChoiceField, type FormProps, FormSection, NumberField, useValues } from '../../form';
import { type Bounds, limits } from '../../limits';
import { type CommercialValues, isDetachedShop, isIndependentShop, isOffice, isShop, isWarehouse } from '../values';

// The fields about the unit and its building. Both the wizard and the edit form show them.

type Props = FormProps<CommercialValues>;

export function UnitTypeField({ form, isRequired }: Props & { isRequired?: boolean }) {
  return (
    <ChoiceField
      form={form}
      name="unitType"
      title="step2_helpers_tka_h4"
      options={(t, values) => (isShop(values) ? commercialUnitTypeList(t) : commercialOfficeTypeList(t))}
      isShown={(values) => !isWarehouse(values)}
      isRequired={isRequired}
    />
  );
}

export function StreetLevelField({ form, isRequired }: Props & { isRequired?: boolean }) {
  return (
    <ChoiceField
      form={form}
      name="streetLevel"
      title="shop_level"
      options={commercialLevelList}
      isShown={isShop}
      isRequired={isRequired}
    />
  );
}

export function BuildingSection({ form, children }: PropsWithChildren<Props>) {
  const values = useValues(form);

  return (
    <FormSection title="building_information" infoKey={isWarehouse(values) ? 'buildingInfoWarehouse' : 'buildingInfo'}>
      {children}
    </FormSection>
  );
}

export type FloorBounds = Record<'floorCount' | 'floorLocation', (values: CommercialValues) => Bounds>;

export function BuildingFields({ form, floorBounds }: Props & { floorBounds: FloorBounds }) {
  return (
    <>
      <NumberField
        form={form}
        name="buildingAge"
        title="step2_helpers_building_h4"
        bounds={limits.commercial.age}
        isShown={(values) => isOffice(values) || isWarehouse(values)}
        isRequired
      />
      <ChoiceField
        form={form}
        name="structureCondition"
        title="Yapının Durumu"
        options={commercialStructureConditionList}
        isShown={isWarehouse}
        isRequired
      />
      <ChoiceField
        form={form}
        name="heatingSystem"
        title="step3_heatingSystem_label"
        options={(t) => heatingSystemList(t)}
        isShown={isWarehouse}
      />
      <ChoiceField
        form={form}
        name="floorType"
        title="step2_helpers_taa_h4"
        options={commercialFloorTypeList}
        isShown={isIndependentShop}
        isRequired
      />
      <NumberField
        form={form}
        name="floorCount"
        title="step2_commercial_type_floor_total"
        bounds={floorBounds.floorCount}
        isShown={(values) => isOffice(values) || isDetachedShop(values)}
        isRequired
      />
      <NumberField
        form={form}
        name="floorLocation"
        title="step2_floor_location"
        bounds={floorBounds.floorLocation}
        isShown={(values) => isOffice(values) && values.unitType !== OfficeType.Detached}
        isRequired
        allowNegative
      />
    </>
  );
}
