import { navigateOverWizard } from '@/core/navigation';
import type { AlertListItem } from '@/core/records/alert';
import { dropMatches } from '../api';

/** Opens an alert's matches. Drops the cached ones first: there may be new ones even if the card's bell is silent. */
export function openMatches({ Id, Name, IsRealtorRegion }: AlertListItem): void {
  dropMatches(Id);
  navigateOverWizard('AlertDetail', { id: Id, name: Name ?? undefined, isRealtorRegion: IsRealtorRegion ?? undefined });
}
