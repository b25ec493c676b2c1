import { listingArea } from '@/core/domain/listings';
import { formatDate, formatDateString, formatLocaleNumber } from '@/core/format';
import type { IconName } from '@/core/icons';
import type { LanguageOption } from '@/core/options';
import type { ChatWidget } from '@/core/records/chatThread';
import { type LanguageFile, Languages } from '@/locales';

export type OptionalFact = [icon: IconName, text: string | number | false | null | undefined];

const SHORT_DATE = { year: 'numeric', month: 'short', day: 'numeric' } as const;

/** How soon the listing pays for itself, and its yield. */
export function returnFacts({ result }: ChatWidget, t: LanguageFile, language: LanguageOption): OptionalFact[] {
  if (!result?.Amortization) return [];
  const percent =
    typeof result.Yield === 'number' &&
    formatLocaleNumber(result.Yield, language.isoCode, { minimumFractionDigits: 2 });

  return [
    ['benefit', `${result.Amortization} ${t.locale.years}`],
    ['return', percent && (language.value === Languages.Tr ? `%${percent}` : `${percent}%`)],
  ];
}

export function featureFacts({ result, update_date }: ChatWidget, language: LanguageOption): OptionalFact[] {
  const area = result && listingArea(result);

  return [
    ['calendar-update', update_date && formatDateString(formatDate(update_date), language, SHORT_DATE)],
    ['room', result?.Room],
    ['couch', result?.LivingRoom],
    ['ruler-combined', area && `${area} m²`],
  ];
}
