import type { FormProps } from '../../form';
import { FeatureSections, SurroundingsSections } from '../sections/features';
import type { CommercialValues } from '../values';

export function Possibilities({ form }: FormProps<CommercialValues>) {
  return (
    <>
      <SurroundingsSections form={form} />
      <FeatureSections form={form} viewsTitle="step3_view_label_commercial" facilitiesTitle="step4_help_h4" />
    </>
  );
}
