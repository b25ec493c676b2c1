import { useEffect, useState } from 'react';
import { type FormProps, useValues } from '../../form';
import { OwnershipSection } from '../../ground/OwnershipSection';
import { BasicSection } from '../sections';
import type { PlotValues } from '../values';
import { ZoningSection } from '../zoning/ZoningSection';
import { zoningForType } from '../zoning/zoningRules';

export function ZoningInformation({ form }: FormProps<PlotValues>) {
  const { plotType } = useValues(form);
  const [valuesWhenShown] = useState(form.get);

  useEffect(() => form.set(zoningForType(plotType, form.get(), valuesWhenShown)), [form, plotType, valuesWhenShown]);

  return (
    <>
      <BasicSection form={form} isRequired />
      <OwnershipSection form={form} />
      <ZoningSection form={form} plotType={plotType} ignoresZeroFloors />
    </>
  );
}
