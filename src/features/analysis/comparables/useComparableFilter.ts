import { useState } from 'react';
import { useLanguageContext, useMapContext, useUserContext } from '@/contexts';
import { useToday } from '@/core/device';
import { useScreenParams } from '@/core/navigation';
import { euroOption } from '@/core/options';
import { isEqualObjects } from '@/core/text';
import { useStateAbout } from '@/core/useStateAbout';
import { comparableFilterRules } from './comparableFilter';

/** In metres. */
const DEFAULT_RADIUS = 150;

/** Returns `value`. While `isHeld` is true, the result does not change, even if `value` does. */
function useHeld<Value>(value: Value, isHeld: boolean): Value {
  const [last, setLast] = useState(value);
  if (!isHeld && !isEqualObjects(value, last)) setLast(value);
  return isHeld ? last : value;
}

/**
 * The settings that the home screen has passed as route parameters. The parameters are cleared as soon as a listing
 * covers the screen, so the settings are kept here until the user turns to another of the app's bottom tabs.
 */
function useHomeWishes() {
  const { homeRadius, homeListingActive, homeStartDate } = useScreenParams('Analysis');
  const { value: tab } = useMapContext().activeTab;
  const asked = { homeRadius, homeListingActive, homeStartDate };

  const isAsked = Object.values(asked).some((wish) => wish !== undefined);
  const isSameVisit = tab === 'analysis' || tab === 'add_valuation';
  return useHeld(asked, isSameVisit && !isAsked);
}

/**
 * The applied filter. It starts afresh when the language, currency, country or the home screen's settings change. Until
 * the user chooses a date range, the range ends today. While the filter is open, the range does not move on at midnight,
 * since that would undo what is being chosen.
 */
export function useComparableFilter(isOpen: boolean) {
  const { t, language } = useLanguageContext();
  const { currency } = useUserContext();
  const { country } = useMapContext();
  const { homeRadius: defaultRadius = DEFAULT_RADIUS, ...wishes } = useHomeWishes();
  const today = useHeld(useToday(), isOpen);
  const subject = { today, currency: currency ?? euroOption, countryId: country?.id, ...wishes };
  const rules = comparableFilterRules(t, subject);

  const scope = [language.value, currency?.value, country?.id, wishes];
  const [applied, setFilter] = useStateAbout(scope, () => rules.defaults);
  const { date } = rules.defaults;
  const hasOwnDates = applied.date.selected?.value !== date.selected?.value;

  return { filter: hasOwnDates ? applied : { ...applied, date }, setFilter, rules: { ...rules, defaultRadius } };
}
