import { Accuracy, getCurrentPositionAsync } from 'expo-location';
import { type Location, LocationError } from './interface';
import { requireLocationAccess } from './locationAccess';

export const location: Location = {
  async getCurrentPosition({ timeoutMs, mayOfferToSwitchOn }) {
    await requireLocationAccess();
    // The library has no time-out, and indoors the device may never find its position.
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => reject(new LocationError('TIMEOUT')), timeoutMs);
      getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: mayOfferToSwitchOn })
        .then(({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }), reject)
        .finally(() => clearTimeout(timer));
    });
  },
};
