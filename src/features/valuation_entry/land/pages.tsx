import { landPossibilityList } from '@/core/options';
import { kilometer } from '@/core/reference';
import { type FormProps, NumberField, wholeNumber } from '../form';
import { OwnershipSection } from '../ground/OwnershipSection';
import { FacilitiesSection, ViewsSection } from '../ground/sections';
import type { StepProps } from '../wizard/definition';
import { areaSettings, BasicSection, CropSection, DistancesSection } from './sections';
import type { LandValues } from './values';

type Props = FormProps<LandValues>;

const distanceTitles = {
  asphalt: 'step2_asphalt_placeholder',
  settlement: 'step2_city_placeholder',
  water: 'step2_water_placeholder',
} as const;

/** A parcel's area comes with decimals, which are neither shown nor sent. */
function WholeAreaField({ form }: Props) {
  return <NumberField form={form} name="area" {...areaSettings} value={({ area }) => String(wholeNumber(area, 0))} />;
}

export function LandFeatures({ form, place }: StepProps<LandValues>) {
  const point = place?.coordinate;

  return (
    <>
      <BasicSection form={form} point={point} areaField={<WholeAreaField form={form} />} />
      <OwnershipSection form={form} />
      <DistancesSection form={form} point={point} titles={distanceTitles} unit={kilometer} />
    </>
  );
}

export function CropInformation({ form }: Props) {
  return <CropSection form={form} title="valuation_filed_product_current" />;
}

export function AdditionalFeatures({ form }: Props) {
  return (
    <>
      <FacilitiesSection form={form} options={landPossibilityList} />
      <ViewsSection form={form} />
    </>
  );
}
