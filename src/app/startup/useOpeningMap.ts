import { useDataContext, useLocateDevice, useMapContext, useMapNavigation, useUserContext } from '@/contexts';
import { getNotificationPermissionStatus } from '@/core/permissions';
import { getStorageItem } from '@/core/storage';
import { showLevel } from '@/services/geography';
import { restoreMap } from './restoreMap';

/** Gives the last step of start-up: it notes missing permissions, places the map, and tells a first run from others. */
export function useOpeningMap(hasLinkPlacedMap: () => Promise<boolean>): () => Promise<'firstRun' | 'normal'> {
  const { setCurrency } = useUserContext();
  const { setLocationWarning, setNotificationWarning } = useDataContext();
  const { setBreadcrumbs, setPolygons, setPolygonsLoaded, setCityPolygon } = useMapContext();
  const map = useMapNavigation();
  const locate = useLocateDevice();

  return async () => {
    // The intro stores both flags when the user finishes it.
    const [locationFlag, notificationFlag, notifications] = await Promise.all([
      getStorageItem('isPermissionsLocation'),
      getStorageItem('isPermissionsNotification'),
      getNotificationPermissionStatus(),
    ]);
    if (notifications === 'denied' || notifications === 'notDetermined') setNotificationWarning(true);

    if (!locationFlag || !notificationFlag) {
      void map.goToWorld({ doNotStore: true });
      return 'firstRun';
    }

    const mayLocate = locationFlag === 'true';
    if (!mayLocate) setLocationWarning(true);
    const position = mayLocate ? await locate() : undefined;

    if (!(await hasLinkPlacedMap())) {
      const setters = { setBreadcrumbs, setPolygons, setPolygonsLoaded, setCityPolygon };
      await restoreMap({ ...map, setCurrency, showLevel: (level) => showLevel(setters, level) }, position);
    }
    return 'normal';
  };
}
