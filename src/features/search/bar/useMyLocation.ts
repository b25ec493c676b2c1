import { useEffect } from 'react';
import {
  useDataContext,
  useLanguageContext,
  useMapContext,
  useMapNavigation,
  useMapReader,
  useThemeContext,
  useUserContext,
} from '@/contexts';
import { getCurrentLocation, isLocationRefused } from '@/core/device';
import type { Coordinate } from '@/core/geometry';
import { currencyOfCountry } from '@/core/options';
import { openAppSettings } from '@/core/permissions';
import { useWrite } from '@/core/requests';
import { dialogs } from '@/platform/dialogs';

/** Moves the map to the device's position, unless the map is moved elsewhere before the position is known. */
export function useMyLocation(openScreen: () => void, isInFront: boolean) {
  const { t } = useLanguageContext();
  const { theme } = useThemeContext();
  const { setLocation, suggestCurrency } = useUserContext();
  const { setLocationWarning } = useDataContext();
  const { goToPoint, moveThenOpen, watchMoves } = useMapNavigation();
  const { setIsLocating } = useMapContext();
  const readMap = useMapReader();
  const { isBusy, run } = useWrite();

  // While the map context's `isLocating` is true, a form keeps the user from going on. It must wait only for a position
  // that its own search bar has requested, and not for one that was requested on the screen before it.
  const isAwaited = isBusy && isInFront;
  useEffect(() => {
    if (!isAwaited) return;
    setIsLocating(true);
    return () => setIsLocating(false);
  }, [isAwaited, setIsLocating]);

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

  /** Also suggests the currency of the country, as start-up does for the place that it restores. */
  async function goToDevice(position: Coordinate) {
    const outcome = await goToPoint(position);
    const currency = outcome === 'arrived' && currencyOfCountry(readMap().country?.id);
    if (currency) suggestCurrency(currency);
    return outcome;
  }

  function goToMyLocation() {
    const isLeftAlone = watchMoves();
    void run(() => getCurrentLocation(t, { isAskedFor: true }), {
      onDone({ latitude, longitude }) {
        setLocation({ latitude, longitude });
        setLocationWarning(false);
      },
      leadOn(position) {
        if (isLeftAlone()) void moveThenOpen(() => goToDevice(position), openScreen);
      },
      onError(error) {
        if (isLocationRefused(error)) explainRefusal();
      },
    });
  }

  return { isLocating: isBusy, goToMyLocation };
}
