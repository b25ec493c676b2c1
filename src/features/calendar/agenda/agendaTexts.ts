import type { DayEvent } from '@/contexts';
import type { LanguageCodes, LanguageFile } from '@/locales';
import { isAllDay, isMultiDay } from '../dayMinutes';
import { clockRange, formatIn, wholeRangeOf } from '../timeTexts';

interface AgendaTexts {
  /** Says whether an event over several days starts, continues or ends on this day. Takes the place of the times. */
  badge?: string;
  times?: string;
  date?: string;
}

export function agendaTexts(event: DayEvent, { locale }: LanguageFile, code: LanguageCodes): AgendaTexts {
  const range = wholeRangeOf(event);
  if (!isMultiDay(range)) {
    return { times: isAllDay(range) ? undefined : clockRange(range), date: formatIn(code, range.start, 'MMM D, YYYY') };
  }

  const laterBadge = event.isLastDay ? locale.ends : locale.continues;
  const days = [range.start, range.end].map((time) => formatIn(code, time, 'MMM D'));
  return { badge: event.isFirstDay ? locale.starts : laterBadge, date: isAllDay(range) ? days.join(' - ') : undefined };
}
