import { simulator } from '../simulator';
import { showNotice } from '../simulator/notices';
import type { StoreReview } from './interface';

export const storeReview: StoreReview = {
  isAvailable: async () => simulator.read('storeReview').isAvailable,
  async request() {
    simulator.perform('storeReview.request');
    showNotice('The store asks for a rating');
    return simulator.read('storeReview').answer;
  },
};
