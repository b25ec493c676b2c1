import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Divider, Icon, Text, TouchableOpacity, View } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';

/** A titled list under a tab's strip. */
export function Rows({ title, children }: { title: string; children: ReactNode }) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.section}>
      <Text role="heading" size={14} weight="semiBold" color={colors.textLight} style={styles.title}>
        {title}
      </Text>
      <View role="list" aria-label={title}>
        {children}
      </View>
    </View>
  );
}

export interface RowTexts {
  text: string;
  caption?: string;
  /** @default 2 */
  lines?: number;
}

interface RowProps extends RowTexts {
  icon: IconName;
  onPress: () => void;
  /** Stands at the right end. */
  children?: ReactNode;
}

export function Row({ icon, text, caption, lines = 2, onPress, children }: RowProps) {
  const { colors } = useThemeContext();

  return (
    <View role="listitem">
      <View style={styles.row}>
        <TouchableOpacity
          aria-label={text}
          aria-valuetext={caption}
          hitSlop={0}
          onPress={onPress}
          style={styles.choice}
        >
          <Icon name={icon} size={18} color={colors.icon} />
          <View style={styles.texts}>
            <Text numberOfLines={lines}>{text}</Text>
            {!!caption && (
              <Text size={12} color={colors.textLight} numberOfLines={1}>
                {caption}
              </Text>
            )}
          </View>
        </TouchableOpacity>
        {children}
      </View>
      <Divider color={colors.borderTab} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16 },
  title: { marginTop: 18, marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
});
