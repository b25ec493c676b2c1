import type { ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { Note, Text, View } from '@/components';

interface SectionProps extends Pick<ViewProps, 'onLayout' | 'children'> {
  title: string;
  note?: string;
  /** Shown to the right of the title. */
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

const styles = StyleSheet.create({
  section: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
