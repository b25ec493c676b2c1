import type { FormProps } from '../../form';
import { OwnershipSection } from '../../ground/OwnershipSection';
import { BasicSection } from '../sections';
import type { PlotValues } from '../values';
import { ZoningSection } from '../zoning/ZoningSection';

export function ZoningInformation({ form }: FormProps<PlotValues>) {
  return (
    <>
      <BasicSection form={form} isRequired />
      <OwnershipSection form={form} />
      <ZoningSection form={form} ignoresZeroFloors />
    </>
  );
}
