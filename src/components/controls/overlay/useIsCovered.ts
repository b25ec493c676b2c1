import { useSyncExternalStore } from 'react';
import { windowStack } from './OverlayWindow';

/** For a screen: whether a window lies over it, be it the screen's own or the app's. */
export const useIsCovered = (): boolean => useSyncExternalStore(windowStack.subscribe, windowStack.isAnyShown);
