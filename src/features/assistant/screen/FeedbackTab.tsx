import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FeedbackModal, HapticTouchable, Text } from '@/components';
import { useLanguageContext, useSplitScreenLayout, useThemeContext, useUserContext } from '@/contexts';

const LENGTH = 100;
const THICKNESS = 22;

/** The upright tab on the right edge, and the form that it opens. */
export function FeedbackTab({ isKeyboardShown }: { isKeyboardShown: boolean }) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const { isLogin } = useUserContext();
  const { isInSplitScreen } = useSplitScreenLayout();
  const [isOpen, setIsOpen] = useState(false);

  if (!isLogin) return null;
  return (
    <>
      {!isKeyboardShown && (
        <HapticTouchable
          aria-label={t.locale.feedback}
          onPress={() => setIsOpen(true)}
          backgroundColor={colors.headerRed}
          style={[styles.tab, isInSplitScreen && styles.aboveGrip]}
        >
          <Text size={12} weight="semiBold" color={colors.headerRedText} style={styles.label}>
            {t.locale.feedback}
          </Text>
        </HapticTouchable>
      )}
      <FeedbackModal visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    top: '47%',
    right: 0,
    width: THICKNESS,
    height: LENGTH,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
  },
  // The split screen's grip sits in the middle of the same edge.
  aboveGrip: { top: '25%' },
  label: { width: LENGTH, textAlign: 'center', transform: [{ rotate: '-90deg' }] },
});
