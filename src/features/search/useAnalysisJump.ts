import { type SearchOrigin, useMapContext } from '@/contexts';
import { navigate } from '@/core/navigation';

/**
 * Returns the last step of a search, for `moveThenOpen`. From Home it opens the place's analysis, because Home itself
 * shows little of a place. From a form or the map it does nothing.
 */
export function useAnalysisJump({ isInternal, isMap }: SearchOrigin): () => void {
  const { activeTab } = useMapContext();

  return () => {
    if (activeTab.value === 'home' && !isInternal && !isMap) navigate('Analysis');
  };
}
