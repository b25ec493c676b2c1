import { landPossibilityList } from '@/core/options';
import { defineEditForm, type EditFieldsProps } from '../edit/definition';
import { NumberField, useValues } from '../form';
import { OwnershipSection } from '../ground/OwnershipSection';
import { FacilitiesSection, ViewsSection } from '../ground/sections';
import { cropOf, editedLandRecord, type StoredLandValues, storedLandValues } from './landRecord';
import { areaSettings, BasicSection, CropSection, DistancesSection } from './sections';
import { hasCrops } from './values';

const distanceTitles = { asphalt: 'step2_asphalt', settlement: 'step2_city', water: 'step2_water' } as const;

function PropertyModalLand({ form, stored }: EditFieldsProps<StoredLandValues>) {
  const values = useValues(form);
  const point = { latitude: Number(stored.Latitude), longitude: Number(stored.Longitude) };

  return (
    <>
      <BasicSection
        form={form}
        point={point}
        areaField={<NumberField form={form} name="area" {...areaSettings} allowDecimal />}
        onTypeChange={(landType) =>
          form.set({ currentlyCultivatedCrop: cropOf(landType, values.currentlyCultivatedCrop) })
        }
      />
      <OwnershipSection form={form} />
      <DistancesSection form={form} point={point} titles={distanceTitles} />
      {hasCrops(values) && <CropSection form={form} title="step3_help_h4_product" />}
      <ViewsSection form={form} />
      <FacilitiesSection form={form} options={landPossibilityList} />
    </>
  );
}

export const landEditForm = defineEditForm({
  fromStored: storedLandValues,
  Fields: PropertyModalLand,
  toPropertyRecord: editedLandRecord,
  failureLog: 'Error starting land valuation:',
});
