import { useState } from 'react';
import { useContactsContext, useLocateDevice, useMapNavigation, useMapReader, useUserContext } from '@/contexts';
import { withDeadline } from '@/core/http';
import { useIsScreenCovered, watchFront } from '@/core/navigation';
import { setStorageItem } from '@/core/storage';
import { useSections } from './useSections';

/** How long a pull waits for the device's position before the sections load about its last place. */
const LONGEST_WAIT_MS = 6000;

/** The breadcrumbs of a city are the world, the country and the city itself. */
const CRUMBS_OF_A_CITY = 3;

/**
 * Home's sections. `refresh` loads them all again, and `runLocation` only those about the device's place. Both ask for
 * the device's position.
 */
export function useDashboard() {
  const { isLogin, reloadUser } = useUserContext();
  const { getFavoriteContacts } = useContactsContext();
  const map = useMapNavigation();
  const readMap = useMapReader();
  const locate = useLocateDevice();
  const isCovered = useIsScreenCovered();
  /** True while a pull-to-refresh waits for the user's record and the position. */
  const [isPaused, setIsPaused] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const sections = useSections(isPaused);

  if (isRefreshing && !isPaused && !sections.isLoading) setIsRefreshing(false);

  /**
   * Called as soon as the user taps the banner about the position, pulls the screen down or returns to the app. The
   * returned function says whether the user is still on Home, and the map has not been moved since.
   */
  function watchUser() {
    const [isLeftAlone, isStillInFront] = [map.watchMoves(), watchFront()];
    return () => !isCovered && isLeftAlone() && isStillInFront();
  }

  async function runLocation({ isAskedFor = true, isStillHere = watchUser() } = {}) {
    const search = locate({ isAskedFor });
    await withDeadline(search, LONGEST_WAIT_MS).catch(() => {});
    setIsPaused(false);
    const position = await search;

    await setStorageItem('isPermissionsLocation', 'true').catch(() => {});
    // The map goes to the device's city only if it shows the world, a country or a city. It stays at a smaller place,
    // and also if the user has moved it or left Home meanwhile. If the user has tapped "My location", the map goes to
    // the very spot instead.
    const { breadcrumbs, isLocating: isTakenToSpot } = readMap();
    const isAboveCounty = breadcrumbs.length > 0 && breadcrumbs.length <= CRUMBS_OF_A_CITY;
    if (position && isAboveCounty && !isTakenToSpot && isStillHere())
      await map.goToCity(position, { withCurrency: true });
  }

  async function refresh() {
    const isStillHere = watchUser();
    setIsRefreshing(true);
    setIsPaused(true);
    // The sections wait for this request, which needs a deadline: the transport may wait for minutes.
    if (isLogin) await withDeadline(reloadUser()).catch(() => {});
    void runLocation({ isAskedFor: false, isStillHere });
    void getFavoriteContacts();
  }

  return { sections, isRefreshing, refresh, runLocation };
}
