import { useLayoutEffect } from 'react';
import { Keyboard, Modal, StyleSheet, View } from 'react-native';
import { holdWindows } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { system } from '@/platform/system';
import { WindowOverlay } from '@/platform/WindowOverlay';
import { FullScreenNotice } from './FullScreenNotice';

/** Lies over the app and its open windows, which keep their state and take no input. */
export function NoConnection() {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();

  useLayoutEffect(() => {
    Keyboard.dismiss();
    // No window may open meanwhile: on both systems it would cover this notice.
    return holdWindows();
  }, []);

  const notice = (
    <View style={styles.cover}>
      <FullScreenNotice icon="no-connection" color={colors.tavorinBlue} isLooping message={t.locale.no_internet} />
    </View>
  );

  // iOS refuses a modal beside the share sheet or a modal screen, so it gets an overlay. Android stacks modals freely.
  if (system.isIOS) return <WindowOverlay isModal>{notice}</WindowOverlay>;
  return (
    <Modal statusBarTranslucent navigationBarTranslucent onRequestClose={() => {}}>
      {notice}
    </Modal>
  );
}

const styles = StyleSheet.create({ cover: { position: 'absolute', inset: 0, pointerEvents: 'auto' } });
