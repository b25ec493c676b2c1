import { type RefObject, useEffect } from 'react';
import { getStorageItem, setStorageItem } from '@/core/storage';
import type { SwipeCardHandle } from '../SwipeCard';

const SHOWN_KEY = 'swipeDemoAnimation';
const OPEN_AT_MS = 500;
const CLOSE_AT_MS = 1400;

async function demonstrate(card: RefObject<SwipeCardHandle | null>) {
  const shown = await getStorageItem(SHOWN_KEY);
  if (shown && shown !== 'false') return;

  setTimeout(() => card.current?.openRight(), OPEN_AT_MS);
  setTimeout(() => {
    card.current?.close();
    // A failure has already been logged. It only means that the demonstration is shown once more.
    setStorageItem(SHOWN_KEY, 'true').catch(() => {});
  }, CLOSE_AT_MS);
}

/** Slides the card open and shut, once after each sign-in, to show that it can be swiped. */
export function useSwipeDemo(card: RefObject<SwipeCardHandle | null>, isWanted: boolean): void {
  useEffect(() => {
    if (isWanted) void demonstrate(card);
  }, [card, isWanted]);
}
