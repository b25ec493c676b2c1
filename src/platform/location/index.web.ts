import { simulator } from '../simulator';
import { hasPage } from '../simulator/page';
import { type Location, LocationError } from './interface';
import { requireLocationAccess } from './locationAccess';

/**
 * How long the simulated device takes to find its position, so that the app's waiting state can be seen as on a phone.
 */
const FIX_MS = 1000;

function waitForSatellites(timeoutMs: number): Promise<void> {
  return new Promise((resolve, reject) => {
    const stop = simulator.watch('satellites', check);
    const timer = setTimeout(() => {
      stop();
      reject(new LocationError('TIMEOUT'));
    }, timeoutMs);

    function check() {
      if (!simulator.read('satellites').areInView) return;
      clearTimeout(timer);
      stop();
      resolve();
    }
    check();
  });
}

export const location: Location = {
  async getCurrentPosition({ timeoutMs }) {
    await requireLocationAccess();
    simulator.perform('location.getCurrentPosition');
    if (hasPage) await new Promise((resolve) => setTimeout(resolve, FIX_MS));
    await waitForSatellites(timeoutMs);
    return simulator.read('position');
  },
};
