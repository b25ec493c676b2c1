import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeContext } from '@/contexts';
import type { InfoBoxType } from '@/core/records/informationBox';
import type { Colors } from '@/core/theme/palette';
import { Text } from '../primitives/Text';
import { MarkedText } from './MarkedText';

const tinted = {
  danger: { tint: 'red', badge: '🚨' },
  warning: { tint: 'yellow', badge: '⚠️' },
  success: { tint: 'green', badge: '✅' },
  info: { tint: 'tavorinBlue', badge: 'ℹ️' },
} as const;

function lookOf(type: InfoBoxType, colors: Colors) {
  if (type === 'link' || type === 'default') {
    const isLink = type === 'link';
    return {
      box: {
        backgroundColor: isLink ? 'transparent' : colors.backgroundSecond,
        borderColor: isLink ? 'transparent' : colors.borderSecond,
      },
      badge: { text: '💡', color: colors.textLight, backgroundColor: `${colors.textLight}20` },
      messageColor: isLink ? colors.textLight : colors.text,
    };
  }
  const tint = colors[tinted[type].tint];
  return {
    box: { backgroundColor: `${tint}20`, borderColor: tint },
    badge: { text: tinted[type].badge, color: colors.alwaysBlack, backgroundColor: `${tint}30` },
    messageColor: colors.text,
  };
}

interface InfoBoxProps {
  type?: InfoBoxType;
  /** The text. Parts of it can be bold, between double asterisks or bold tags. */
  message: string;
  /** An emoji to show in place of the usual one for this kind of box. */
  icon?: string;
  style?: StyleProp<ViewStyle>;
  /** Style around the box. The top margin is -15 by default, to put the box closer to the field that it explains. */
  containerStyle?: StyleProp<ViewStyle>;
}

export function InfoBox({ type = 'default', message, icon, style, containerStyle }: InfoBoxProps) {
  const { colors } = useThemeContext();
  const { box, badge, messageColor } = lookOf(type, colors);

  return (
    <View style={[styles.container, containerStyle]}>
      <View style={[styles.box, box, style]}>
        <View aria-hidden style={[styles.badge, { backgroundColor: badge.backgroundColor }]}>
          <Text size={16} weight="bold" color={badge.color}>
            {icon ?? badge.text}
          </Text>
        </View>
        <MarkedText size={13} color={messageColor} style={styles.message}>
          {message}
        </MarkedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: -15 },
  box: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12, borderWidth: 0.6 },
  badge: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  message: { flex: 1, lineHeight: 18 },
});
