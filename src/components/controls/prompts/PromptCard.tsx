import { Pressable, StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/contexts';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';
import { withOpacity } from '../../styles/colors';

interface PromptCardProps {
  title: string;
  subtitle: string;
  /** Colour of the disc, the tint and the ripple. */
  color: string;
  chevronColor: string;
  /** Makes the glyphs and texts smaller. */
  isCompact?: boolean;
  onPress: () => void;
}

/** A tinted card that invites the user to one action about a sale. */
export function PromptCard({ title, subtitle, color, chevronColor, isCompact = false, onPress }: PromptCardProps) {
  const { colors, isPad } = useThemeContext();

  return (
    <Pressable
      role="button"
      aria-label={title}
      aria-valuetext={subtitle}
      onPress={onPress}
      android_ripple={{ color }}
      style={[
        styles.card,
        isPad && styles.tabletCard,
        { backgroundColor: withOpacity(color, 0.08), borderColor: withOpacity(color, 0.3) },
      ]}
    >
      <View style={[styles.disc, { backgroundColor: color }]}>
        <Icon name="sold-house" size={isCompact ? 20 : 24} color={colors.alwaysWhite} />
      </View>
      <View style={styles.texts}>
        <Text weight="semiBold" size={isCompact ? 14 : 15}>
          {title}
        </Text>
        <Text size={isCompact ? 12 : 13} color={colors.textLight}>
          {subtitle}
        </Text>
      </View>
      <Icon name="chevron-right" size={isCompact ? 16 : 20} color={chevronColor} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    overflow: 'hidden',
  },
  tabletCard: { maxWidth: 500, alignSelf: 'center' },
  disc: { width: 46, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 3 },
});
