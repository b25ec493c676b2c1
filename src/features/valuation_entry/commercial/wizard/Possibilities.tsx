import type { FormProps } from '../../form';
import { facilityFlags, viewFlags } from '../../wizard/listingCodes';
import { useListedChoices } from '../../wizard/useListing';
import { FeatureSections, SurroundingsSections } from '../sections/features';
import type { CommercialValues } from '../values';

export function Possibilities({ form }: FormProps<CommercialValues>) {
  useListedChoices(form, 'landscapes', viewFlags);
  useListedChoices(form, 'possibilities', facilityFlags);

  return (
    <>
      <SurroundingsSections form={form} />
      <FeatureSections form={form} viewsTitle="step3_view_label_commercial" facilitiesTitle="step4_help_h4" />
    </>
  );
}
