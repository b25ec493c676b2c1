import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';
import { lookupText } from '@/locales';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { cardConstants } from './cardStyles';

interface PoiCardProps {
  /** A text, or the key of a text. */
  name?: string;
  /** The figure that the card shows. */
  size?: number | string | null;
  icon: IconName;
  /** While this is false, a spinner shows in place of the figure. */
  isReady: boolean;
  /** The caption under the figure. */
  suffix?: string;
  prefix?: string;
  backgroundColor?: string;
}

/** A card that shows one statistic and fills its grid cell. */
export function PoiCard({ name = '', size, icon, isReady, suffix = '', prefix = '', backgroundColor }: PoiCardProps) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  // Follows the app's language, not the device's: Turkish has a dotted capital I.
  const capitals = (text: string) => text.toLocaleUpperCase(language.code);

  return (
    <View style={[styles.card, { backgroundColor: backgroundColor ?? colors.backgroundSecond }]}>
      <View style={styles.head}>
        <Text weight="semiBold" size={cardConstants.primaryFontSize} color={colors.textLight} style={styles.title}>
          {capitals(lookupText(t, name))}
        </Text>
        <View style={[styles.badge, { backgroundColor: colors.iconBackground }]}>
          <Icon name={icon} size={cardConstants.iconSize} color={colors.textLight} />
        </View>
      </View>
      <View style={styles.body}>
        {isReady ? (
          <Text weight="bold" size={cardConstants.tertiaryFontSize} numberOfLines={1} style={styles.figure}>
            {prefix}
            {size}
          </Text>
        ) : (
          <ActivityIndicator size={cardConstants.tertiaryFontSize} color={colors.text} style={styles.spinner} />
        )}
        {isReady && suffix !== '' && (
          <Text weight="medium" size={cardConstants.secondaryFontSize} color={colors.textLight} style={styles.caption}>
            {capitals(suffix)}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, padding: 12, borderRadius: 12, overflow: 'hidden' },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start', gap: 8, marginBottom: 10 },
  title: { flex: 1, lineHeight: 18, letterSpacing: 0.3 },
  badge: { padding: 6, borderRadius: 8 },
  body: { flex: 1, justifyContent: 'center' },
  figure: { lineHeight: 32, marginBottom: 4 },
  caption: { letterSpacing: 0.3 },
  spinner: { alignSelf: 'flex-start', marginTop: 4 },
});
