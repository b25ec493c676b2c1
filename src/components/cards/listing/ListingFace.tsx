import { StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { ComparableRecord } from '@/core/records/listing';
import { system } from '@/platform/system';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { OnLoadImage } from '../../surfaces/OnLoadImage';
import { Fact } from '../Fact';
import { OfficeLogo } from '../OfficeLogo';
import { propertyCardStyles as layout } from '../propertyCardStyles';
import { InvestmentIndicator } from '../score/InvestmentIndicator';
import type { ListingTexts } from './useListingTexts';

interface ListingFaceProps {
  item: ComparableRecord;
  texts: ListingTexts;
  isFavorite: boolean;
  inCallout?: boolean;
}

/** The content of a listing's card. */
export function ListingFace({ item, texts, isFavorite, inCallout = false }: ListingFaceProps) {
  const { colors } = useThemeContext();
  const { duration, price, unitPrice, place, offer, updated, features, isWide } = texts;

  return (
    <View style={[layout.card, inCallout && layout.fill, { backgroundColor: colors.backgroundSecond }]}>
      <Picture item={item} kind={texts.kind} isFavorite={isFavorite} inCallout={inCallout} />
      <View style={layout.column}>
        <View style={layout.line}>
          <Text weight="semiBold" size={16} numberOfLines={1} style={layout.fill}>
            {item.Title?.trim()}
          </Text>
          {duration !== '' && (
            <View style={[layout.cornerTag, { backgroundColor: colors.backgroundDark }]}>
              <Text weight="medium" size={11} color={colors.textLight}>
                {duration}
              </Text>
            </View>
          )}
        </View>
        <Text weight="semiBold" numberOfLines={1} style={item.OwnerLogo ? styles.besideLogo : undefined}>
          {price}
          {unitPrice !== '' && <Text size={14} color={colors.textLight}>{`   ${unitPrice}`}</Text>}
        </Text>
        {place !== '' && (
          <View style={layout.line}>
            <Fact icon="location" text={place} style={styles.place} />
            {offer && <Fact icon="opportunities" text={offer} />}
          </View>
        )}
        <View style={layout.line}>
          {updated !== '' && <Fact icon="calendar-update" text={updated} />}
          <View style={[layout.features, { columnGap: isWide ? 8 : 6 }, !updated && styles.undated]}>
            {features.map(({ icon, text }) => (
              <Fact key={icon} icon={icon} text={text} size={14} />
            ))}
          </View>
        </View>
      </View>
      <OfficeLogo uri={item.OwnerLogo} size={28} inCallout={inCallout} style={styles.logo} />
    </View>
  );
}

function Picture({ item, kind, isFavorite, inCallout }: Omit<ListingFaceProps, 'texts'> & { kind: string }) {
  const { colors } = useThemeContext();
  const score = item.InvestmentTotalPoint;

  return (
    <View>
      <OnLoadImage uri={item.Image} inCallout={inCallout} style={layout.photo} />
      <View style={styles.topLeft}>
        {score ? <InvestmentIndicator point={score} /> : null}
        {kind !== '' && (
          <View style={[styles.kind, { backgroundColor: colors.backgroundSecondOpal }]}>
            <Text weight="semiBold" size={10} numberOfLines={1}>
              {kind}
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
