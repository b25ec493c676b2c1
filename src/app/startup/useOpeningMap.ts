import { useEffect, useRef, useState } from 'react';
import {
  useDataContext,
  useLocateDevice,
  useMapContext,
  useMapNavigation,
  useMapReader,
  useUserContext,
} from '@/contexts';
import type { Coordinate } from '@/core/geometry';
import { getNotificationPermissionStatus } from '@/core/permissions';
import { useStableHandler } from '@/core/requests';
import { getStorageItem } from '@/core/storage';
import { showLevel } from '@/services/geography';
import type { LinkHandling } from '../links/useLinks';
import { restoreMap } from './restoreMap';
import type { Steps } from './steps';

/** The intro stores both flags when the user finishes it. */
async function readIntroFlags() {
  const [location, notification] = await Promise.all([
    getStorageItem('isPermissionsLocation'),
    getStorageItem('isPermissionsNotification'),
  ]);
  return { isFirstRun: !location || !notification, mayLocate: location === 'true' };
}

/** The last steps of start-up, which choose the place that the map shows first. */
export function useOpeningMap(links: LinkHandling, steps: Steps) {
  const { location, suggestCurrency } = useUserContext();
  const { setLocationWarning, setNotificationWarning, setRetryOpeningPlace } = useDataContext();
  const { activeLevel, setIsLoading, setPolygonsLoaded } = useMapContext();
  const readMap = useMapReader();
  const map = useMapNavigation();
  const locate = useLocateDevice();
  /**
   * The device's position, which may take a while. Start-up waits for it only if the map cannot return to its last
   * place.
   */
  const position = useRef<Promise<Coordinate | undefined>>(undefined);
  /** The place that start-up has shown. Any other place was chosen by the user or a link, and stays. */
  const ownPlace = useRef<string>(undefined);
  const [hasTried, setHasTried] = useState(false);

  function shownPlace() {
    const crumb = readMap().breadcrumbs.at(-1);
    return crumb && `${crumb.level} ${crumb.id}`;
  }

  async function showUsualPlace() {
    if ((await readIntroFlags()).isFirstRun) return (await map.goToWorld({ doNotStore: true })) === 'arrived';
    return restoreMap(
      { ...map, setCurrency: suggestCurrency, showLevel: (level) => showLevel(readMap(), level) },
      async () => (await position.current) ?? location ?? undefined,
      () => shownPlace() === undefined,
    );
  }

  async function followAgain(link: string) {
    if (shownPlace() === ownPlace.current) await links.moveMapAgain(link);
    return true;
  }

  /**
   * Shows the usual place, unless a link has already moved the map. A link whose place could not be loaded is followed
   * again when the failed steps of the start-up run again.
   */
  const placeMap = useStableHandler(async () => {
    const missedLink = await links.takeMissedLink();
    if (missedLink) steps.owe(() => followAgain(missedLink));
    if (!shownPlace() && (await showUsualPlace())) ownPlace.current = shownPlace();
    return shownPlace() !== undefined;
  });

  function endTry() {
    // Without this, a move that is never answered would leave the search bar locked and searching.
    setIsLoading(false);
    if (!shownPlace()) setPolygonsLoaded(true);
    setHasTried(true);
  }

  const retry = useStableHandler(async () => {
    setHasTried(false);
    await steps.runOwed();
    endTry();
  });

  const lacksPlace = hasTried && activeLevel === undefined;
  useEffect(() => setRetryOpeningPlace(lacksPlace ? retry : null), [lacksPlace, retry, setRetryOpeningPlace]);

  const placeInTime = () => steps.run(placeMap).then(endTry);

  /**
   * Sets the warnings about missing permissions, and places the map. On a first run, `useStartUp` places the map later,
   * behind the intro.
   */
  async function openMap(): Promise<'firstRun' | 'normal'> {
    const [{ isFirstRun, mayLocate }, notifications] = await Promise.all([
      readIntroFlags(),
      getNotificationPermissionStatus(),
    ]);
    if (notifications === 'denied' || notifications === 'notDetermined') setNotificationWarning(true);

    if (isFirstRun) return 'firstRun';

    if (mayLocate) position.current = locate();
    else setLocationWarning(true);

    await placeInTime();
    return 'normal';
  }

  return { openMap, placeMap: placeInTime };
}
