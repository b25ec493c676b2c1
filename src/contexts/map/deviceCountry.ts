import { getDeviceLanguage } from '@/core/device';
import { type CurrencyOption, languageList } from '@/core/options';
import type { MapNavigation } from './mapNavigation';

/** If the device's position is unknown, shows the country of its language, with its currency, or else the world. */
export function showCountryOfDevice(map: MapNavigation, setCurrency: (currency: CurrencyOption) => void) {
  const language = languageList.find(({ code }) => code === getDeviceLanguage());
  if (!language?.countryId) return map.goToWorld();

  setCurrency(language.currency);
  return map.goToCountry(language.countryId);
}
