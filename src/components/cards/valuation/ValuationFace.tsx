import { StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { ValuationListItem } from '@/core/records/valuationList';
import { Text } from '../../primitives/Text';
import { OnLoadImage } from '../../surfaces/OnLoadImage';
import { Fact } from '../Fact';
import { propertyCardStyles as layout } from '../propertyCardStyles';
import { useThumbnail } from './useThumbnail';
import type { ValuationTexts } from './useValuationTexts';
import { ChangeBadge, ContactBadges, ReportBadge } from './ValuationBadges';

interface ValuationFaceProps {
  item: ValuationListItem;
  texts: ValuationTexts;
  inCallout: boolean;
}

/** The content of a valuation's card. */
export function ValuationFace({ item, texts, inCallout }: ValuationFaceProps) {
  const { colors, isSmallPhone } = useThemeContext();
  const thumbnail = useThumbnail(item);
  const { category, value, change, place, date, figures, contacts, reportCount } = texts;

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
              {category}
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
            {value}
          </Text>
          {change && <ChangeBadge change={change} />}
        </View>
        <Fact icon="location" text={place} />
        <View style={layout.line}>
          {date !== '' && <Fact icon="calendar-update" text={date} />}
          <View style={[layout.features, { columnGap: isSmallPhone ? 6 : 8 }]}>
            {figures.map(({ icon, text }) => (
              <Fact key={icon} icon={icon} text={text} size={14} />
            ))}
          </View>
        </View>
      </View>
      {contacts.length > 0 && <ContactBadges badges={contacts} />}
      {reportCount > 0 && <ReportBadge count={reportCount} />}
    </View>
  );
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  amounts: { flexShrink: 1 },
});
