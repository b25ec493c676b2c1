import { navigate } from '@/core/navigation';
import type { AlertListItem } from '@/core/records/alert';
import { dropMatches } from '../api';

/** An alert that rings has matches which no cached page holds. */
export function openMatches({ Id, Name, LastFound, IsRealtorRegion }: AlertListItem): void {
  if (LastFound) dropMatches(Id);
  navigate('AlertDetail', { id: Id, name: Name ?? undefined, isRealtorRegion: IsRealtorRegion ?? undefined });
}
