import type { Fingerprint } from './interfaces/fingerprint';
import { simulator } from './simulator';

export const fingerprint: Fingerprint = {
  async getVisitorId({ region }) {
    simulator.perform('fingerprint.getVisitorId', region);
    return simulator.read('fingerprint').visitorId;
  },
};
