import { FilterModal } from '@/components';
import { useLanguageContext, useMapContext } from '@/contexts';
import { isSetShown } from './trendFilter';
import type { TrendChoices } from './useTrendChoices';

interface TrendFilterModalProps {
  choices: TrendChoices;
  /** In metres. Only a point has one. */
  radius: number | undefined;
  setRadius: (radius: number) => void;
}

export function TrendFilterModal({ choices, radius, setRadius }: TrendFilterModalProps) {
  const { language } = useLanguageContext();
  const { country } = useMapContext();
  const { realEstate, status, subTab, freshFilter } = choices;
  // The eraser's state is stored with its labels, so each of these needs its own.
  const scope = [realEstate.value, status, country?.id, language.value, radius !== undefined].join();

  return (
    <FilterModal
      isVisible={choices.isFilterOpen}
      setIsVisible={choices.setIsFilterOpen}
      options={choices.filter}
      setOptions={choices.setFilter}
      radius={radius === undefined ? undefined : [radius]}
      setRadius={([metres]) => metres && setRadius(metres)}
      showRadius={subTab !== 'investment'}
      isSetShown={(...row) => isSetShown(subTab, ...row)}
      sort={false}
      rules={{ scope, baseline: () => freshFilter }}
    />
  );
}
