import { plotPossibilitiesList } from '@/core/options';
import { defineEditForm } from '../edit/definition';
import type { FormProps } from '../form';
import { OwnershipSection } from '../ground/OwnershipSection';
import { FacilitiesSection, ViewsSection } from '../ground/sections';
import { editedPlotRecord, storedPlotValues } from './plotRecord';
import { BasicSection, StructureSection } from './sections';
import type { PlotValues } from './values';
import { ZoningSection } from './zoning/ZoningSection';

function PropertyModalPlot({ form }: FormProps<PlotValues>) {
  return (
    <>
      <BasicSection form={form} emptyArea="0" />
      <StructureSection form={form} />
      <OwnershipSection form={form} title="valuation_land_share" isRequired={false} isStacked />
      <ZoningSection form={form} />
      <ViewsSection form={form} />
      <FacilitiesSection form={form} options={plotPossibilitiesList} />
    </>
  );
}

export const plotEditForm = defineEditForm({
  fromStored: storedPlotValues,
  Fields: PropertyModalPlot,
  toPropertyRecord: editedPlotRecord,
  unfilled: { HMax: 3.5, MaxFloor: 1, TAKS: 0, KAKS: 0.05 },
});
