import { useLanguageContext, useMapContext, useMapNavigation, useThemeContext, useUserContext } from '@/contexts';
import { getCurrentLocation, isLocationRefused } from '@/core/device';
import { openAppSettings } from '@/core/permissions';
import { useWrite } from '@/core/requests';
import { dialogs } from '@/platform/dialogs';

/** Moves the map to the device. A position may take long to come, and then leaves alone what the user does meanwhile. */
export function useMyLocation(openScreen: () => void) {
  const { t } = useLanguageContext();
  const { theme } = useThemeContext();
  const { setLocation } = useUserContext();
  const { goToPoint, moveThenOpen, watchMoves } = useMapNavigation();
  const { setIsLocating } = useMapContext();
  const { isBusy, run } = useWrite();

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

  function locate() {
    setIsLocating(true);
    return getCurrentLocation(t, { isAskedFor: true }).finally(() => setIsLocating(false));
  }

  function goToMyLocation() {
    const isLeftAlone = watchMoves();
    void run(locate, {
      onDone: ({ latitude, longitude }) => setLocation({ latitude, longitude }),
      leadOn(position) {
        if (isLeftAlone()) void moveThenOpen(() => goToPoint(position), openScreen);
      },
      onError(error) {
        if (isLocationRefused(error)) explainRefusal();
      },
    });
  }

  return { isLocating: isBusy, goToMyLocation };
}
