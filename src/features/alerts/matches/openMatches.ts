import { navigateOverWizard } from '@/core/navigation';
import type { AlertListItem } from '@/core/records/alert';
import { dropMatches } from '../api';

/** Opens an alert's matches. Drops the cached ones first: there may be more by now, even if the card shows none. */
export function openMatches({ Id, Name, IsRealtorRegion }: AlertListItem): void {
  dropMatches(Id);
  navigateOverWizard('AlertDetail', { id: Id, name: Name ?? undefined, isRealtorRegion: IsRealtorRegion ?? undefined });
}
