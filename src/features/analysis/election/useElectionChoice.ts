import { useLanguageContext } from '@/contexts';
import type { ElectionOption } from '@/core/records/election';
import { useStateAbout } from '@/core/useStateAbout';
import { idsByLevel } from '../query/idsByLevel';
import { useMapPlace } from '../query/mapPlace';

export type ElectionChoice = ReturnType<typeof useElectionChoice>;

/** The elections that the tab has found for the place, and the one that the user has tapped. */
export function useElectionChoice(isActive: boolean) {
  const { language } = useLanguageContext();
  const place = useMapPlace();
  const scope = JSON.stringify([
    isActive,
    place.activeLevel,
    idsByLevel(place),
    place.point?.coordinate,
    language.value,
  ]);
  const [options, setOptions] = useStateAbout<readonly ElectionOption[] | undefined>(scope, () => undefined);
  const [selected, select] = useStateAbout<ElectionOption | undefined>(scope, () => undefined);

  return {
    /** When it changes, `options` and `selected` are reset, and the elections are loaded again. */
    scope,
    /** `undefined` while they load. */
    options,
    setOptions,
    selected,
    select,
  };
}
