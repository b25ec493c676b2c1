import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Divider, Icon, Text, View } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { ComparableDetailRecord } from '@/core/records/listing';
import { advertBadges, featureBadges, getLabelData, getViewData, type ListingBadge } from './badges';

/** What the listed property is and has, in blocks of badges. A line separates the blocks. */
export function ListingBadges({ listing }: { listing: ComparableDetailRecord }) {
  const { t, language } = useLanguageContext();
  const blocks = Object.entries({
    advert: advertBadges(listing, t, language),
    features: featureBadges(listing, t, language),
    attributes: getLabelData(listing, t),
    views: getViewData(listing, t),
  }).filter(([, badges]) => badges.length > 0);

  return blocks.map(([name, badges], position) => (
    <Fragment key={name}>
      {position > 0 && <Divider />}
      <View style={styles.block}>
        {badges.map((badge) => (
          <Badge key={`${badge.icon} ${badge.label}`} {...badge} />
        ))}
      </View>
    </Fragment>
  ));
}

export function Badge({ icon, label }: ListingBadge) {
  const { colors } = useThemeContext();

  return (
    <View backgroundColor={colors.backgroundSecond} borderColor={colors.borderLight} style={styles.badge}>
      <Icon name={icon} size={13} color={colors.textLight} />
      <Text size={14}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 5,
    paddingHorizontal: 9,
    borderWidth: 1,
    borderRadius: 10,
  },
});
