import { plotPossibilitiesList } from '@/core/options';
import type { FormProps } from '../../form';
import { FacilitiesSection, ViewsSection } from '../../ground/sections';
import { StructureSection } from '../sections';
import type { PlotValues } from '../values';

export function PlotFeatures({ form }: FormProps<PlotValues>) {
  return (
    <>
      <StructureSection form={form} isRequired />
      <FacilitiesSection form={form} title="step4_facilities" options={plotPossibilitiesList} />
      <ViewsSection form={form} title="step3_view_label_commercial" />
    </>
  );
}
