import type { Toast } from './interfaces/toast';
import { simulator } from './simulator';
import { showToast } from './simulator/notices';

export const toast: Toast = {
  show(message) {
    simulator.record('toast.show', message);
    showToast(message);
  },
};
