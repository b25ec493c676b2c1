import type { ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { Text, View } from '@/components';
import { useThemeContext } from '@/contexts';

interface SectionProps extends Pick<ViewProps, 'onLayout' | 'children'> {
  title: string;
  note?: string;
  /** Stands at the right of the title. */
  aside?: ReactNode;
}

export function Section({ title, note, aside, children, onLayout }: SectionProps) {
  return (
    <View style={styles.section} onLayout={onLayout}>
      <View style={styles.head}>
        <Text role="heading" type="h3">
          {title}
        </Text>
        {aside}
      </View>
      {note ? <Note>{note}</Note> : null}
      {children}
    </View>
  );
}

export function Note({ children }: { children: string }) {
  const { colors } = useThemeContext();

  return (
    <Text size={13} color={colors.textLight}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
