import { useLanguageContext, useMapNavigation, useThemeContext, useUserContext } from '@/contexts';
import { getCurrentLocation, isLocationRefused } from '@/core/device';
import { openAppSettings } from '@/core/permissions';
import { dialogs } from '@/platform/dialogs';

/** Gives the function that moves the map to the device. It resolves to whether the map moved. */
export function useMyLocation(): () => Promise<boolean> {
  const { t } = useLanguageContext();
  const { theme } = useThemeContext();
  const { setLocation } = useUserContext();
  const { goToPoint, moveForUser, watchMoves, withLoading } = useMapNavigation();

  async function moveToDevice() {
    const isLeftAlone = watchMoves();
    const { latitude, longitude } = await getCurrentLocation(t, { isAskedFor: true });
    const hasMoved = isLeftAlone() && (await moveForUser(() => goToPoint({ latitude, longitude })));
    setLocation({ latitude, longitude });
    return hasMoved;
  }

  function explainRefusal() {
    dialogs.alert(
      t.locale.p_contiuneDelete_1,
      t.locale.activate_location,
      [
        { text: t.locale.open_settings, onPress: openAppSettings },
        { text: t.locale.later, style: 'cancel' },
      ],
      { userInterfaceStyle: theme },
    );
  }

  return () =>
    withLoading(moveToDevice).catch((error) => {
      if (isLocationRefused(error)) explainRefusal();
      return false;
    });
}
