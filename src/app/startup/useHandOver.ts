import { useEffect, useEffectEvent } from 'react';
import { useDataContext, useMapNavigation, useMapReader, useSearchContext, useUserContext } from '@/contexts';
import { clearFilterStorageOnLaunch } from '@/core/filters';
import { restartAtHome } from '@/core/navigation';
import { Levels } from '@/core/reference';
import { getStorageItem, LAST_USER_KEY, removeAllCache, setStorageItem } from '@/core/storage';
import { forgetAppleProfiles } from '@/features/auth/providers/appleProfile';
import { forgetSearches } from '@/features/search';
import { forgetStoredAddress } from '@/services/geography';
import { onAccountDeleted } from '@/services/signOutEvent';
import { forgetUnsentNotes } from '@/services/unsentNotes';

/** A place at one of these levels can reveal where somebody's property is. A district cannot. */
const ADDRESS_LEVELS: readonly Levels[] = [Levels.Block, Levels.Parcel, Levels.Point];

/**
 * Searches, unsent notes, the map's place and the tabs' filters are kept after a sign-out, in case the same user comes
 * back. This hook clears them when somebody else signs in, no matter how or how long ago the last sign-in ended. When
 * the account is deleted, it clears them at once.
 */
export function useHandOver(): void {
  const userId = useUserContext().user?.information.id.value;
  const { setSearch } = useSearchContext();
  const { setInvestmentData } = useDataContext();
  const { goToCrumb } = useMapNavigation();
  const readMap = useMapReader();

  /** Removes the drawn area and any address from the map. */
  function clearMap() {
    const map = readMap();
    map.endDrawing();

    const trail = map.breadcrumbs.filter(({ level }) => !ADDRESS_LEVELS.includes(level));
    const region = trail.at(-1);
    if (!region || trail.length === map.breadcrumbs.length) return;

    // Show the new place at once, because the region's outlines may load slowly or never.
    map.setBreadcrumbs(trail);
    map.setPolygons([]);
    map.setParcelInfo(undefined);
    map.setAddress(undefined);
    map.setName(undefined);
    void goToCrumb(region);
  }

  const clearTraces = useEffectEvent(async () => {
    setSearch('');
    setInvestmentData(null);
    clearFilterStorageOnLaunch();
    clearMap();
    restartAtHome();
    await Promise.all([forgetSearches(), forgetStoredAddress(), forgetUnsentNotes(), removeAllCache()]);
  });

  const handOverTo = useEffectEvent(async (id: string) => {
    const lastId = await getStorageItem(LAST_USER_KEY);
    if (lastId === id) return;

    if (lastId !== null) await clearTraces();
    await setStorageItem(LAST_USER_KEY, id);
  });

  useEffect(() => {
    // A failure has already been logged. The previous user's id then stays stored, and the next launch tries again.
    if (userId) handOverTo(userId).catch(() => {});
  }, [userId]);

  const clearAll = useEffectEvent(() => Promise.all([clearTraces(), forgetAppleProfiles()]));
  useEffect(() => onAccountDeleted(() => void clearAll().catch(() => {})), []);
}
