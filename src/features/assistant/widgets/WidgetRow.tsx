import { ScrollView, StyleSheet } from 'react-native';
import type { ChatWidget } from '@/core/records/chatThread';
import { useWidgetPress } from './useWidgetPress';
import { WidgetCard } from './WidgetCard';

export function WidgetRow({ widgets }: { widgets: readonly ChatWidget[] }) {
  const { isBusy, onWidgetPress } = useWidgetPress();

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {widgets.map((widget, index) => (
        <WidgetCard
          key={index}
          widget={widget}
          position={index + 1}
          isBusy={isBusy}
          onPress={() => onWidgetPress(widget)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { gap: 10, paddingHorizontal: 15, alignItems: 'flex-start' } });
