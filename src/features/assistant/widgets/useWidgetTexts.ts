import { spokenFigures, spokenScore } from '@/components';
import { useLanguageContext, usePriceText } from '@/contexts';
import { daysOnMarket } from '@/core/domain/listings';
import type { ChatWidget } from '@/core/records/chatThread';
import { getOrdinal } from '@/core/text';
import { featureFacts, type OptionalFact, returnFacts } from './listingFacts';
import { kindOf } from './widgetKinds';

/** What the card of an agent or a listing shows beside its title. The other cards show no more than that. */
export function useWidgetTexts(widget: ChatWidget) {
  const { t, language } = useLanguageContext();
  const priceText = usePriceText();
  const { face } = kindOf(widget);
  const { result, unitPrice } = widget;

  /** `lead` is an agent's region or a listing's price. */
  let texts = { duration: '', lead: '', unitPrice: '' };
  let facts: OptionalFact[][] = [];
  if (face === 'agent') {
    const { cityName, countyName, allMarketingTime: days, all_Sale_Median: price, currencyId } = widget;
    const time = days && `${t.locale.agent_point_p1} ${Math.round(days)} ${t.locale.valuation_trend_market_tr4}`;
    texts = { ...texts, lead: [cityName, countyName].filter(Boolean).join(' / ') };
    facts = [
      [['calendar-time', time]],
      [['ticket', price && `${t.locale.agent_point_p} ${priceText(price, currencyId)}`]],
    ];
  } else if (face === 'listing') {
    const days = result?.LastActivityDate ? daysOnMarket(result) : undefined;
    texts = {
      duration: days === undefined ? '' : `${getOrdinal(days, 'day', language)} ${t.locale.list_duration}`,
      lead: priceText(result?.RealtyPrice, result?.CurrencyId),
      unitPrice: unitPrice ? `${priceText(unitPrice, result?.CurrencyId)}/m²` : '',
    };
    facts = [returnFacts(widget, t, language), featureFacts(widget, language)];
  }

  const lines = facts.map((line) => line.flatMap(([icon, text]) => (text ? { icon, text: `${text}` } : [])));
  return {
    ...texts,
    lines,
    /** All of it in its order, for screen readers. */
    spoken: [spokenScore(result?.InvestmentTotalPoint, t), ...Object.values(texts), ...spokenFigures(lines.flat(), t)]
      .filter(Boolean)
      .join(', '),
  };
}

export type WidgetTexts = ReturnType<typeof useWidgetTexts>;
