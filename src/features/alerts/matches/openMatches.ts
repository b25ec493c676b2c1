import { navigate } from '@/core/navigation';
import type { AlertListItem } from '@/core/records/alert';
import { dropMatches } from '../api';

/** The service may have found more since the cached pages were read, and since the alert's row was. */
export function openMatches({ Id, Name, IsRealtorRegion }: AlertListItem): void {
  dropMatches(Id);
  navigate('AlertDetail', { id: Id, name: Name ?? undefined, isRealtorRegion: IsRealtorRegion ?? undefined });
}
