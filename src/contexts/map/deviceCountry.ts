import { getDeviceLanguage } from '@/core/device';
import { type CurrencyOption, languageList } from '@/core/options';
import type { MapNavigation } from './mapNavigation';

/**
 * For a device whose position is unknown. Shows the country of the device's language and sets the currency that goes
 * with it. If the app knows no country for the language, shows the world.
 */
export function showCountryOfDevice(map: MapNavigation, setCurrency: (currency: CurrencyOption) => void) {
  const language = languageList.find(({ code }) => code === getDeviceLanguage());
  if (!language?.countryId) return map.goToWorld();

  setCurrency(language.currency);
  return map.goToCountry(language.countryId);
}
