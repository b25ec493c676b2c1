import { useState } from 'react';
import { useLanguageContext } from '@/contexts';
import { type DemographyType, type DemographyTypeValue, demographyTypeList } from './demographyTypes';

export type DemographyChoice = ReturnType<typeof useDemographyChoice>;

export function useDemographyChoice() {
  const { t } = useLanguageContext();
  const [chosen, setChosen] = useState<DemographyTypeValue>();
  const options = demographyTypeList(t);

  return {
    options,
    selected: options.find(({ value }) => value === chosen) ?? options[0],
    select: ({ value }: DemographyType) => setChosen(value),
  };
}
