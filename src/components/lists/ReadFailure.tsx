import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { Button } from '../buttons/Button';
import { Icon } from '../icons/Icon';
import { Text } from '../primitives/Text';
import { Notice } from './Notice';

export interface ReadFailureProps {
  onRetry: () => unknown;
  /** Whether a new attempt is under way. The button then shows a spinner. */
  isRetrying?: boolean;
  /** Draws a strip beside content that still shows. By default, the failure takes the content's place. */
  isCompact?: boolean;
  /** Style of the strip. */
  style?: StyleProp<ViewStyle>;
}

/** Says that something could not be read, so that the user doesn't think there is nothing, and offers to try again. */
export function ReadFailure({ onRetry, isRetrying = false, isCompact = false, style }: ReadFailureProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();

  const retryButton = (
    <Button
      variant="tertiary"
      size={isCompact ? 13 : 15}
      isLoading={isRetrying}
      style={styles.button}
      onPress={() => onRetry()}
    >
      {t.locale.try_again}
    </Button>
  );

  if (!isCompact) {
    return (
      <Notice symbol={<Icon name="info" size={22} color={colors.textLight} />} text={t.locale.error} textSize={15}>
        {retryButton}
      </Notice>
    );
  }

  return (
    <View style={[styles.strip, { backgroundColor: colors.backgroundSecond, borderColor: colors.border }, style]}>
      <Text size={13} color={colors.textLight} style={styles.text}>
        {t.locale.error}
      </Text>
      {retryButton}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginVertical: 10,
    padding: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 12,
  },
  // If the text doesn't fit beside the button, the button moves below it.
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  button: { width: 'auto', alignSelf: 'center', paddingHorizontal: 18 },
});
