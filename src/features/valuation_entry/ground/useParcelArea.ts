import { useEffect } from 'react';
import type { ParcelInfoRecord } from '@/core/geometry';
import { useRequest } from '@/core/requests';
import { fetchParcelInfo } from '@/services/geography';
import type { Form } from '../form';
import type { WizardPlace } from '../wizard/useWizardPlace';

/** The cadastre's "1,250.40 m2" as a field's text. */
function parcelArea(parcel: ParcelInfoRecord | undefined): string | undefined {
  const area = Number.parseFloat(String(parcel?.properties?.alan).replaceAll(',', ''));
  return Number.isNaN(area) ? undefined : String(area);
}

/** Fills in the area of the parcel at the place. Returns whether it is being looked up. */
export function useParcelArea(form: Form<{ area: string }>, { place, placeKey }: WizardPlace): boolean {
  const { data, isLoading } = useRequest((signal) => fetchParcelInfo(place?.coordinate, signal), {
    key: placeKey,
    enabled: !!place,
  });
  const area = parcelArea(data);
  useEffect(() => form.know('parcel', { area }), [form, area]);

  return isLoading;
}
