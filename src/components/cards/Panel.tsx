import { StyleSheet, View, type ViewProps } from 'react-native';
import { useThemeContext } from '@/contexts';

/** The rounded, thinly bordered box around one section of a page. */
export function Panel({ style, ...props }: ViewProps) {
  const { colors } = useThemeContext();

  return (
    <View
      {...props}
      style={[styles.panel, { backgroundColor: colors.backgroundSecond, borderColor: colors.borderLight }, style]}
    />
  );
}

const styles = StyleSheet.create({ panel: { gap: 10, padding: 15, borderRadius: 12, borderWidth: 1 } });
