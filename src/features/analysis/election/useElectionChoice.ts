import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import type { ElectionOption } from '@/core/records/election';
import { idsByLevel } from '../query/idsByLevel';
import { useMapPlace } from '../query/mapPlace';

export type ElectionChoice = ReturnType<typeof useElectionChoice>;

/** The elections that the tab has found for the place, and the one that the user has tapped. */
export function useElectionChoice(isActive: boolean) {
  const { language } = useLanguageContext();
  const place = useMapPlace();
  const [options, setOptions] = useState<readonly ElectionOption[]>();
  const [selected, select] = useState<ElectionOption>();

  const scope = JSON.stringify([
    isActive,
    place.activeLevel,
    idsByLevel(place),
    place.point?.coordinate,
    language.value,
  ]);
  const [lastScope, setLastScope] = useState(scope);
  if (scope !== lastScope) {
    setLastScope(scope);
    setOptions(undefined);
    select(undefined);
  }

  return {
    /** Changes whenever the options are emptied. */
    scope,
    /** None while they load. */
    options,
    setOptions,
    selected,
    select: (option: ElectionOption) => select(option),
  };
}
