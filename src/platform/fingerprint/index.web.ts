import { simulator } from '../simulator';
import type { Fingerprint } from './interface';

export const fingerprint: Fingerprint = {
  async getVisitorId({ region }) {
    simulator.perform('fingerprint.getVisitorId', region);
    return simulator.read('fingerprint').visitorId;
  },
};
