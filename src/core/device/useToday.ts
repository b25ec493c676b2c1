import dayjs from 'dayjs';
import { useSyncExternalStore } from 'react';
import { onForeground } from './comebacks';

const readToday = () => dayjs().format('YYYY-MM-DD');

/**
 * Calls `onChange` at midnight, and when the app returns to the foreground: in the background the timer stands still,
 * and the clock or the zone may have changed.
 */
function watchDays(onChange: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;

  function look() {
    onChange();
    clearTimeout(timer);
    timer = setTimeout(look, dayjs().endOf('day').diff() + 1);
  }

  look();
  const stopWatching = onForeground(look);
  return () => {
    clearTimeout(timer);
    stopWatching();
  };
}

/**
 * The device's day as "YYYY-MM-DD". A component must not read the clock itself: React Compiler would cache the result.
 */
export const useToday = () => useSyncExternalStore(watchDays, readToday);
