import { StyleSheet } from 'react-native';
import type { Colors } from '@/core/theme/palette';
import { system } from '@/platform/system';

export const cardConstants = {
  titleFontSize: 15,
  primaryFontSize: 13,
  secondaryFontSize: 13,
  tertiaryFontSize: 20,
  avatarFontSize: 21,
  iconSize: 22,
} as const;

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const circle = (size: number) => ({ ...centred, width: size, height: size, borderRadius: size / 2 });
const headerRow = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  width: '100%',
} as const;

/** The styles that the small cards of the home screen share. */
export function createModernCardStyles(colors: Colors) {
  return StyleSheet.create({
    cardContainerCentered: { alignItems: 'center', justifyContent: 'space-between', width: 70, minHeight: 70 },
    cardContainerFlex: {
      flex: 1,
      minHeight: 110,
      padding: 14,
      borderRadius: 12,
      alignItems: 'flex-start',
      backgroundColor: colors.backgroundSecond,
    },
    iconContainer: { ...circle(60), marginBottom: 8 },
    iconContainerSmall: circle(40),
    cardHeader: { ...headerRow, marginBottom: 8 },
    nameContainer: { ...centred, flex: 1, width: '100%', minHeight: 40 },
    cardTitle: { marginBottom: system.isIOS ? 2 : 0 },
    cardPrice: { marginTop: 'auto' },
    priceCardWrapper: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
    horizontalCardsWrapper: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
    scrollContainer: { paddingHorizontal: 10 },
    statsGrid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
    statCard: { flex: 1, minWidth: '47%', padding: 16, borderRadius: 12, alignItems: 'flex-start' },
    statCardHeader: { ...headerRow, marginBottom: 12 },
    statValue: { marginBottom: 4 },
    statTitle: { textAlign: 'left' },
    cardTitleText: { textAlign: 'center', lineHeight: 20 },
    cardSecondaryText: { textAlign: 'center', lineHeight: 15 },
    cardLeftAlignedTitle: { textAlign: 'left', lineHeight: 16 },
    cardLeftAlignedText: { textAlign: 'left', lineHeight: 14 },
    avatarText: { textAlign: 'center' },
  });
}
