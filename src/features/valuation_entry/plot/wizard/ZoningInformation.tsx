import { type FormProps, useValues } from '../../form';
import { OwnershipSection } from '../../ground/OwnershipSection';
import { BasicSection } from '../sections';
import type { PlotValues } from '../values';
import { ZoningSection } from '../zoning/ZoningSection';

export function ZoningInformation({ form }: FormProps<PlotValues>) {
  const { plotType } = useValues(form);

  return (
    <>
      <BasicSection form={form} isRequired />
      <OwnershipSection form={form} />
      <ZoningSection form={form} plotType={plotType} ignoresZeroFloors />
    </>
  );
}
