import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/contexts';
import { Text } from '../primitives/Text';

interface NoticeProps {
  symbol: ReactNode;
  text?: string;
  textSize: number;
  children?: ReactNode;
}

/** A symbol over a quiet message, centred where content is missing or still to come. */
export function Notice({ symbol, text, textSize, children }: NoticeProps) {
  const { colors } = useThemeContext();

  return (
    <View style={styles.notice}>
      {symbol}
      {!!text && (
        <Text size={textSize} color={colors.textLight} style={styles.text}>
          {text}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 40 },
  text: { maxWidth: 400, marginTop: -2, marginBottom: 5, textAlign: 'center' },
});
