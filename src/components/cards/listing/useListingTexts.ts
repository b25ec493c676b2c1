import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import {
  daysOnMarket,
  listingKindName,
  listingOfferName,
  listingPlace,
  listingPrice,
  listingUnitPrice,
} from '@/core/domain/listings';
import { formatDate, formatDateString } from '@/core/format';
import type { ComparableRecord } from '@/core/records/listing';
import { getOrdinal, isObject } from '@/core/text';
import { NUMERIC_DATE } from '../propertyCardStyles';
import { spokenFigures, spokenScore } from '../spokenFigures';
import { listingFeatures } from './listingFeatures';

const WIDE_CARD = 398;

/** What a listing's card shows beside its title. */
export function useListingTexts(item: ComparableRecord, inCallout = false) {
  const { isPad, isSmallPhone, windowWidth } = useThemeContext();
  const { t, language } = useLanguageContext();
  const priceText = usePriceText();
  const isAmongInvestments = useIsAmongInvestments();
  const isWide = isPad ? windowWidth / 2 >= WIDE_CARD : !isSmallPhone;
  const [price, unitPrice, days] = [listingPrice(item), listingUnitPrice(item), daysOnMarket(item)];
  const updated = inCallout ? null : item.UpdateDate;

  const texts = {
    kind: item.InvestmentTotalPoint || isAmongInvestments ? '' : listingKindName(t, item),
    duration: days === undefined ? '' : `${getOrdinal(days, 'day', language)} ${t.locale.list_duration}`,
    price: price ? priceText(price, item.CurrencyId) : '-',
    unitPrice: unitPrice ? `${priceText(unitPrice, item.CurrencyId)}/m²` : '',
    place: listingPlace(item),
    offer: listingOfferName(t, item),
    updated: updated ? formatDateString(formatDate(updated), language, NUMERIC_DATE) : '',
  };
  const features = listingFeatures(item, isWide);

  return {
    ...texts,
    features,
    isWide,
    /** All of it in its order, for screen readers. */
    spoken: [spokenScore(item.InvestmentTotalPoint, t), ...Object.values(texts), ...spokenFigures(features, t)]
      .filter(Boolean)
      .join(', '),
  };
}

export type ListingTexts = ReturnType<typeof useListingTexts>;

/** Whether the card is in a list of investments. All of those are homes, so their cards don't name the kind. */
function useIsAmongInvestments(): boolean {
  const route = use(NavigationRouteContext);
  const nestedScreen = isObject(route?.params) ? route.params.screen : undefined;
  return [route?.name, nestedScreen].some((name) => typeof name === 'string' && name.includes('Investment'));
}
