import type { Location } from './interfaces/location';
import { requireLocationAccess } from './locationAccess';
import { simulator } from './simulator';

export const location: Location = {
  async getCurrentPosition() {
    await requireLocationAccess();
    simulator.perform('location.getCurrentPosition');
    return simulator.read('position');
  },
};
