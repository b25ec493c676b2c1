import { StyleSheet, View } from 'react-native';
import { useLanguageContext, usePriceText, useThemeContext } from '@/contexts';
import { formatDate, formatDateString } from '@/core/format';
import type { ValuationListItem } from '@/core/records/valuationList';
import { Text } from '../../primitives/Text';
import { OnLoadImage } from '../../surfaces/OnLoadImage';
import { Fact } from '../Fact';
import { propertyCardStyles as layout, NUMERIC_DATE } from '../propertyCardStyles';
import { useThumbnail } from './useThumbnail';
import { ChangeBadge, ContactBadges, ReportBadge } from './ValuationBadges';
import { categoryKey, valuationFigures, valueRange } from './valuationFacts';

interface ValuationFaceProps {
  item: ValuationListItem;
  isRent: boolean;
  inCallout: boolean;
}

/** The content of a valuation's card. */
export function ValuationFace({ item, isRent, inCallout }: ValuationFaceProps) {
  const { colors, isSmallPhone } = useThemeContext();
  const { t, language } = useLanguageContext();
  const priceText = usePriceText();
  const thumbnail = useThumbnail(item);

  const range = valueRange(item, isRent);
  const state = item.IsValuated ? t.locale.valuation_error_nodata_p1 : `${t.locale.valuation_ready}...`;
  const date = item.FinalValuation?.CreateDate ?? item.CreateDate;
  const reportCount = item.ReportStatus?.[0]?.Count ?? 0;

  return (
    <View style={[layout.card, inCallout && layout.fill, { backgroundColor: colors.backgroundSecond }]}>
      <OnLoadImage uri={thumbnail} inCallout={inCallout} style={layout.photo} />
      <View style={layout.column}>
        <View style={layout.line}>
          <Text weight="semiBold" size={16} numberOfLines={1} style={layout.fill}>
            {item.Name}
          </Text>
          <View style={[layout.cornerTag, { backgroundColor: colors.backgroundDark }]}>
            <Text weight="medium" size={11} color={colors.textLight}>
              {t.locale[categoryKey(item)]}
            </Text>
          </View>
        </View>
        <View style={styles.price}>
          <Text
            weight="semiBold"
            size={15}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.75}
            style={styles.amounts}
          >
            {range ? `${priceText(range.min, range.currencyId)} - ${priceText(range.max, range.currencyId)}` : state}
          </Text>
          {range?.change && <ChangeBadge change={range.change} />}
        </View>
        <Fact icon="location" text={[item.DistrictName, item.CountyName, item.CityName].filter(Boolean).join(', ')} />
        <View style={layout.line}>
          {date ? (
            <Fact icon="calendar-update" text={formatDateString(formatDate(date), language, NUMERIC_DATE)} />
          ) : null}
          <View style={[layout.features, { columnGap: isSmallPhone ? 6 : 8 }]}>
            {valuationFigures(item, !isSmallPhone && !inCallout).map(({ icon, text }) => (
              <Fact key={icon} icon={icon} text={text} size={14} />
            ))}
          </View>
        </View>
      </View>
      {item.Contacts?.length ? <ContactBadges contacts={item.Contacts} /> : null}
      {reportCount > 0 && <ReportBadge count={reportCount} />}
    </View>
  );
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  amounts: { flexShrink: 1 },
});
