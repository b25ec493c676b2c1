import { createContext, use } from 'react';

export const BackgroundTab = createContext(false);

/**
 * Whether the caller is part of a tab while another tab is selected. Such a tab keeps its state and goes on rendering,
 * but must ask nothing and show nothing: `useRequest` and `OverlayWindow` see to that. A flow over the tabs doesn't count.
 */
export const useIsInBackgroundTab = () => use(BackgroundTab);
