import { StyleSheet } from 'react-native';
import { Icon, Panel, Text } from '@/components';
import { useThemeContext } from '@/contexts';
import type { IconName } from '@/core/icons';

export interface InformationCardProps {
  iconName: IconName;
  title: string;
  value: string;
  /** The value's unit. */
  tag: string;
  /** Makes the title smaller, so that its longest words still fit a third of a phone's width. */
  isNarrow?: boolean;
}

/** One figure. The cards of a row share its width. */
export function InformationCard({ iconName, title, value, tag, isNarrow }: InformationCardProps) {
  const { colors } = useThemeContext();

  return (
    <Panel accessible role="group" aria-label={`${title}: ${value} ${tag}`} style={styles.card}>
      <Icon name={iconName} size={30} color={colors.textLight} />
      <Text weight="semiBold" size={isNarrow ? 14 : 16} color={colors.textLight} style={styles.title}>
        {title}
      </Text>
      <Text weight="bold" size={16} numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Text>
      <Text size={14} color={colors.textLight}>
        {tag}
      </Text>
    </Panel>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center', gap: 5, paddingVertical: 10, paddingHorizontal: 4 },
  // The title takes the spare height, so the figures of a row line up however their titles wrap.
  title: { flexGrow: 1, minHeight: 20, textAlign: 'center' },
});
