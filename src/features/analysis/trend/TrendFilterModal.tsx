import { FilterModal } from '@/components';
import { isSetShown, shapedForCategory } from './trendFilter';
import type { TrendChoices } from './useTrendChoices';

interface TrendFilterModalProps {
  choices: TrendChoices;
  /** In metres. `undefined` unless the map shows a point. */
  radius: number | undefined;
  setRadius: (radius: number) => void;
}

export function TrendFilterModal({ choices, radius, setRadius }: TrendFilterModalProps) {
  const { subTab, freshFilter } = choices;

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
      rules={{ defaults: freshFilter, afterSelect: shapedForCategory }}
    />
  );
}
