import { useSyncExternalStore } from 'react';
import { windowStack } from './OverlayWindow';

/** For a screen: a window, of its own or of the app's, lies over it. */
export const useIsCovered = (): boolean => useSyncExternalStore(windowStack.subscribe, windowStack.isAnyShown);
