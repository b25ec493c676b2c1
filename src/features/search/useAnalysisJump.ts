import { type SearchOrigin, useMapContext } from '@/contexts';
import { navigate } from '@/core/navigation';

/**
 * Home shows little of a place, so a search from there goes on to its analysis, as the end of `moveThenOpen`. A form or the
 * map stays in front.
 */
export function useAnalysisJump({ isInternal, isMap }: SearchOrigin): () => void {
  const { activeTab } = useMapContext();

  return () => {
    if (activeTab.value === 'home' && !isInternal && !isMap) navigate('Analysis');
  };
}
