import { useSyncExternalStore } from 'react';
import { windowStack } from './OverlayWindow';

/** Tells a screen whether a window lies over it, be it the screen's own window or one of the app's. */
export const useIsCovered = (): boolean => useSyncExternalStore(windowStack.subscribe, windowStack.isAnyShown);
