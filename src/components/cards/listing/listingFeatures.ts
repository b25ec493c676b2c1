import { listingArea } from '@/core/domain/listings';
import type { IconName } from '@/core/icons';
import type { ComparableRecord } from '@/core/records/listing';

interface Feature {
  icon: IconName;
  text: string;
}

/** The figures on a card's last line. A narrow card shows neither the bathrooms nor the height limit. */
export function listingFeatures(listing: ComparableRecord, isWide: boolean): Feature[] {
  const figures: [IconName, number | string | false | null | undefined, unit?: string][] = [
    ['room', listing.Room],
    ['listing-total-room', listing.TotalRooms],
    ['couch', listing.LivingRoom],
    ['bath', isWide && (listing.Bathroom || listing.Bahtroom)],
    ['ruler-vertical', isWide && listing.Gabari, ' m'],
    ['floor-layer', listing.Kaks, ' x'],
    ['ruler-combined', listingArea(listing), ' m²'],
  ];
  return figures.flatMap(([icon, value, unit = '']) =>
    value && value !== '0' ? { icon, text: `${value}${unit}` } : [],
  );
}
