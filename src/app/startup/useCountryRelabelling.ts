import { useEffect, useEffectEvent } from 'react';
import { useLanguageContext, useMapContext } from '@/contexts';
import { Levels } from '@/core/reference';
import { type LanguageFile, lookupText } from '@/locales';

/** The dictionaries carry each language's country names as keys, so the old label finds the new one. */
export function useCountryRelabelling(): void {
  const { t } = useLanguageContext();
  const map = useMapContext();

  const relabel = useEffectEvent((texts: LanguageFile) => {
    const [world, country, ...places] = map.breadcrumbs;
    if (!world || country?.level !== Levels.Country) return;
    map.setBreadcrumbs([world, { ...country, label: lookupText(texts, country.label) }, ...places]);
  });

  useEffect(() => relabel(t), [t]);
}
