import { NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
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
import { system } from '@/platform/system';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { OnLoadImage } from '../../surfaces/OnLoadImage';
import { Fact } from '../Fact';
import { OfficeLogo } from '../OfficeLogo';
import { propertyCardStyles as layout, NUMERIC_DATE } from '../propertyCardStyles';
import { InvestmentIndicator } from '../score/InvestmentIndicator';
import { listingFeatures } from './listingFeatures';

const WIDE_CARD = 398;

interface ListingFaceProps {
  item: ComparableRecord;
  isFavorite: boolean;
  inCallout?: boolean;
}

/** The content of a listing's card. */
export function ListingFace({ item, isFavorite, inCallout = false }: ListingFaceProps) {
  const { colors, isPad, isSmallPhone, windowWidth } = useThemeContext();
  const { t, language } = useLanguageContext();
  const priceText = usePriceText();
  const isWide = isPad ? windowWidth / 2 >= WIDE_CARD : !isSmallPhone;
  const place = listingPlace(item);
  const offer = listingOfferName(t, item);
  const updated = inCallout ? null : item.UpdateDate;
  const [price, unitPrice, days] = [listingPrice(item), listingUnitPrice(item), daysOnMarket(item)];

  return (
    <View style={[layout.card, inCallout && layout.fill, { backgroundColor: colors.backgroundSecond }]}>
      <Picture item={item} isFavorite={isFavorite} inCallout={inCallout} />
      <View style={layout.column}>
        <View style={layout.line}>
          <Text weight="semiBold" size={16} numberOfLines={1} style={layout.fill}>
            {item.Title?.trim()}
          </Text>
          {days !== undefined && (
            <View style={[layout.cornerTag, { backgroundColor: colors.backgroundDark }]}>
              <Text weight="medium" size={11} color={colors.textLight}>
                {getOrdinal(days, 'day', language)} {t.locale.list_duration}
              </Text>
            </View>
          )}
        </View>
        <Text weight="semiBold" numberOfLines={1} style={item.OwnerLogo ? styles.besideLogo : undefined}>
          {price ? priceText(price, item.CurrencyId) : '-'}
          {!!unitPrice && (
            <Text size={14} color={colors.textLight}>{`   ${priceText(unitPrice, item.CurrencyId)}/m²`}</Text>
          )}
        </Text>
        {place !== '' && (
          <View style={layout.line}>
            <Fact icon="location" text={place} style={styles.place} />
            {offer && <Fact icon="opportunities" text={offer} />}
          </View>
        )}
        <View style={layout.line}>
          {updated ? (
            <Fact icon="calendar-update" text={formatDateString(formatDate(updated), language, NUMERIC_DATE)} />
          ) : null}
          <View style={[layout.features, { columnGap: isWide ? 8 : 6 }, !updated && styles.undated]}>
            {listingFeatures(item, isWide).map(({ icon, text }) => (
              <Fact key={icon} icon={icon} text={text} size={14} />
            ))}
          </View>
        </View>
      </View>
      <OfficeLogo uri={item.OwnerLogo} size={28} inCallout={inCallout} style={styles.logo} />
    </View>
  );
}

/** Whether the card is in a list of investments. All of those are homes, so their cards don't name the kind. */
function useIsAmongInvestments(): boolean {
  const route = use(NavigationRouteContext);
  const nestedScreen = isObject(route?.params) ? route.params.screen : undefined;
  return [route?.name, nestedScreen].some((name) => typeof name === 'string' && name.includes('Investment'));
}

function Picture({ item, isFavorite, inCallout }: ListingFaceProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const isAmongInvestments = useIsAmongInvestments();
  const score = item.InvestmentTotalPoint;

  return (
    <View>
      <OnLoadImage uri={item.Image} inCallout={inCallout} style={layout.photo} />
      <View style={styles.topLeft}>
        {score ? <InvestmentIndicator point={score} /> : null}
        {!score && !isAmongInvestments && (
          <View style={[styles.kind, { backgroundColor: colors.backgroundSecondOpal }]}>
            <Text weight="semiBold" size={10} numberOfLines={1}>
              {listingKindName(t, item)}
            </Text>
          </View>
        )}
      </View>
      {isFavorite && (
        <View testID="favorite-mark" style={[styles.heart, { backgroundColor: colors.backgroundSecondOpal }]}>
          <Icon name="full-heart" size={13} color={colors.tavorinRed} />
        </View>
      )}
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  topLeft: { position: 'absolute', top: 4, left: 4, right: 4, alignItems: 'flex-start' },
  kind: { maxWidth: '100%', paddingVertical: 2, paddingHorizontal: 6, borderRadius: 8 },
  heart: { ...centred, position: 'absolute', bottom: 4, left: 4, width: 24, height: 24, borderRadius: 12 },
  besideLogo: { marginRight: 32 },
  place: { flexShrink: 1, maxWidth: '63%' },
  undated: { justifyContent: 'flex-start' },
  logo: { position: 'absolute', top: system.isAndroid ? 26 : 23, right: 6 },
});
