import { simulator } from '../simulator';
import type { Location } from './interface';
import { requireLocationAccess } from './locationAccess';

export const location: Location = {
  async getCurrentPosition() {
    await requireLocationAccess();
    simulator.perform('location.getCurrentPosition');
    return simulator.read('position');
  },
};
