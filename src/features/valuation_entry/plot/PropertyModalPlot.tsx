import { plotPossibilitiesList } from '@/core/options';
import { defineEditForm, type EditFieldsProps } from '../edit/definition';
import { storedCode } from '../form';
import { OwnershipSection } from '../ground/OwnershipSection';
import { FacilitiesSection, ViewsSection } from '../ground/sections';
import { editedPlotRecord, storedPlotValues } from './plotRecord';
import { BasicSection, StructureSection } from './sections';
import type { PlotValues } from './values';
import { ZoningSection } from './zoning/ZoningSection';

/** The zoning card depends on the stored type of the plot, and not on the type chosen in this form. */
function PropertyModalPlot({ form, stored }: EditFieldsProps<PlotValues>) {
  return (
    <>
      <BasicSection form={form} emptyArea="0" />
      <StructureSection form={form} />
      <OwnershipSection form={form} title="valuation_land_share" isRequired={false} isStacked />
      <ZoningSection form={form} plotType={storedCode(stored.Type)} />
      <ViewsSection form={form} />
      <FacilitiesSection form={form} options={plotPossibilitiesList} />
    </>
  );
}

export const plotEditForm = defineEditForm({
  fromStored: storedPlotValues,
  Fields: PropertyModalPlot,
  toPropertyRecord: editedPlotRecord,
});
