import { type SearchOrigin, useMapContext } from '@/contexts';
import { navigate } from '@/core/navigation';

/**
 * Returns the function that is called when the map has arrived at a place chosen in the search window, or at the
 * device's position. On Home it opens the place's analysis, because Home itself shows little of a place. On the other
 * tabs, or if `isInternal` or `isMap` is true, it does nothing.
 */
export function useAnalysisJump({ isInternal, isMap }: SearchOrigin): () => void {
  const { activeTab } = useMapContext();

  return () => {
    if (activeTab.value === 'home' && !isInternal && !isMap) navigate('Analysis');
  };
}
