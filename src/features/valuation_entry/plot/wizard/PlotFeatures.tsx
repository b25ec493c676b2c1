import { plotPossibilitiesList } from '@/core/options';
import type { FormProps } from '../../form';
import { FacilitiesSection, ViewsSection } from '../../ground/sections';
import { viewFlags } from '../../wizard/listingCodes';
import { useListedChoices } from '../../wizard/useListing';
import { StructureSection } from '../sections';
import type { PlotValues } from '../values';

export function PlotFeatures({ form }: FormProps<PlotValues>) {
  useListedChoices(form, 'landscapes', viewFlags);

  return (
    <>
      <StructureSection form={form} isRequired />
      <FacilitiesSection form={form} title="step4_facilities" options={plotPossibilitiesList} />
      <ViewsSection form={form} title="step3_view_label_commercial" />
    </>
  );
}
