import type { ParcelInfoRecord } from '@/core/geometry';

/** The cadastre's "1,250.40 m2" as a field's text. */
export function parcelArea(parcel: ParcelInfoRecord | undefined): string | undefined {
  const area = Number.parseFloat(String(parcel?.properties?.alan).replaceAll(',', ''));
  return Number.isNaN(area) ? undefined : String(area);
}
