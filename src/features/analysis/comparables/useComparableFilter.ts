import { useState } from 'react';
import { useLanguageContext, useMapContext, useUserContext } from '@/contexts';
import { useScreenParams } from '@/core/navigation';
import { euroOption } from '@/core/options';
import { isEqualObjects } from '@/core/text';
import { useStateAbout } from '@/core/useStateAbout';
import { comparableFilterRules, initialComparableFilter } from './comparableFilter';

/** In metres. */
const DEFAULT_RADIUS = 150;

/** Returns the value or, while `isHeld`, the last one from before. */
function useHeld<Value>(value: Value, isHeld: boolean): Value {
  const [last, setLast] = useState(value);
  if (!isHeld && !isEqualObjects(value, last)) setLast(value);
  return isHeld ? last : value;
}

/**
 * What the home screen has asked for. Its route parameters are cleared as soon as a listing covers the screen, so they
 * are kept here until the user turns to another tab.
 */
function useHomeWishes() {
  const { homeRadius, homeListingActive, homeStartDate } = useScreenParams('Analysis');
  const { value: tab } = useMapContext().activeTab;
  const asked = { homeRadius, homeListingActive, homeStartDate };

  const isAsked = Object.values(asked).some((wish) => wish !== undefined);
  const isSameVisit = tab === 'analysis' || tab === 'add_valuation';
  return useHeld(asked, isSameVisit && !isAsked);
}

/** The applied filter. It starts afresh when the language, currency, country or the home screen's wishes change. */
export function useComparableFilter() {
  const { t, language } = useLanguageContext();
  const { currency } = useUserContext();
  const { country } = useMapContext();
  const { homeRadius: defaultRadius = DEFAULT_RADIUS, ...wishes } = useHomeWishes();
  const subject = { currency: currency ?? euroOption, countryId: country?.id, ...wishes };

  const [filter, setFilter] = useStateAbout([language.value, subject], () => initialComparableFilter(t, subject));

  return { filter, setFilter, rules: { ...comparableFilterRules(t, subject), defaultRadius } };
}
