import { simulator } from '../simulator';
import { showToast } from '../simulator/notices';
import type { Toast } from './interface';

export const toast: Toast = {
  show(message) {
    simulator.record('toast.show', message);
    showToast(message);
  },
};
