import { useUserContext } from '@/contexts';
import { addEventTools, placeParameters } from '@/core/analytics';
import { useMapPlace } from './mapPlace';

/** Returns a function that reports that an analysis of the map's place was shown. */
export function useTabEvent(tab: 'trend' | 'investment' | 'demography' | 'elections' | 'comparable') {
  const { user } = useUserContext();
  const place = useMapPlace();

  return (details?: { sub_tab: string }) =>
    void addEventTools('analysis_tab', {
      ...placeParameters(place),
      active_tab: tab,
      ...details,
      user_id: user?.information.id.value ?? '',
    });
}
