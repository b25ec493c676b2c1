import { debounce } from '@/core/requests';
import { createListeners } from '@/platform/listeners';

const DEBOUNCE_DELAY = 500;

/** Tells the calendar hooks to read the events again, only once for several changes in quick succession. */
export function createRefreshSignal() {
  const listeners = createListeners<void>();

  function subscribe(listener: () => void) {
    return listeners.add(() => {
      try {
        listener();
      } catch (error) {
        console.error('Error in calendar event listener:', error);
      }
    });
  }

  return { subscribe, emit: debounce(() => listeners.emit(), DEBOUNCE_DELAY) };
}
