import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Text, TouchableOpacity, View } from '@/components';
import { useLanguageContext, useSearchContext } from '@/contexts';
import { useStripColors } from './useStripColors';

export const STRIP_GAP = 8;

interface TabStripProps {
  /** The cancel button shows a spinner. */
  isLoading?: boolean;
  /** Stands above the cancel button. */
  action?: ReactNode;
  /** A row of fields that has the whole width. */
  top?: ReactNode;
  children: ReactNode;
}

/** The coloured head of a tab: its fields, and the cancel button beside them. */
export function TabStrip({ isLoading, action, top, children }: TabStripProps) {
  const { t } = useLanguageContext();
  const { setIsModalVisible } = useSearchContext();

  return (
    <View backgroundColor={useStripColors().background} style={styles.strip}>
      {top}
      <View style={styles.row}>
        <View style={styles.fields}>{children}</View>
        <View style={styles.buttons}>
          {action}
          <StripButton label={t.locale.cancel} isLoading={isLoading} onPress={() => setIsModalVisible(false)} />
        </View>
      </View>
    </View>
  );
}

interface StripButtonProps {
  label: string;
  onPress: () => void;
  isLoading?: boolean;
  disabled?: boolean;
}

export function StripButton({ label, onPress, isLoading = false, disabled = false }: StripButtonProps) {
  const color = useStripColors().text;

  return (
    <TouchableOpacity
      aria-label={label}
      aria-busy={isLoading}
      disabled={disabled}
      hitSlop={STRIP_GAP / 2}
      onPress={onPress}
      style={styles.button}
    >
      {/* The text keeps its room under the spinner, so that the fields don't jump. */}
      <Text size={16} weight="semiBold" color={color} style={[disabled && styles.faded, isLoading && styles.hidden]}>
        {label}
      </Text>
      {isLoading && <ActivityIndicator color={color} style={StyleSheet.absoluteFill} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  strip: { gap: STRIP_GAP, paddingTop: 4, paddingBottom: 12, paddingHorizontal: 10 },
  row: { flexDirection: 'row', gap: STRIP_GAP },
  fields: { flex: 1, gap: STRIP_GAP },
  buttons: { gap: STRIP_GAP, justifyContent: 'flex-end' },
  button: { height: 44, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.5 },
  hidden: { opacity: 0 },
});
