import { navigate } from '@/core/navigation';
import type { AlertListItem } from '@/core/records/alert';
import { dropMatches } from '../api';

/** Opens an alert's matches, always read anew: there may be more by now, whatever its row and the cache say. */
export function openMatches({ Id, Name, IsRealtorRegion }: AlertListItem): void {
  dropMatches(Id);
  navigate('AlertDetail', { id: Id, name: Name ?? undefined, isRealtorRegion: IsRealtorRegion ?? undefined });
}
