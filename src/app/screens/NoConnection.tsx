import { useLayoutEffect } from 'react';
import { Keyboard, Modal, StyleSheet, View } from 'react-native';
import { holdWindows } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { system } from '@/platform/system';
import { WindowOverlay } from '@/platform/WindowOverlay';
import { FullScreenNotice } from './FullScreenNotice';

/** Covers the app and its open windows. They keep their state but take no input. */
export function NoConnection() {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();

  useLayoutEffect(() => {
    Keyboard.dismiss();
    // While this notice shows, no window may open: on both systems it would cover the notice.
    return holdWindows();
  }, []);

  const notice = (
    <View style={styles.cover}>
      <FullScreenNotice icon="no-connection" color={colors.tavorinBlue} isLooping message={t.locale.no_internet} />
    </View>
  );

  // iOS cannot show a modal while the share sheet or a modal screen is open, so there the notice is an overlay. Android
  // can stack modals.
  if (system.isIOS) return <WindowOverlay isModal>{notice}</WindowOverlay>;
  return (
    <Modal statusBarTranslucent navigationBarTranslucent onRequestClose={() => {}}>
      {notice}
    </Modal>
  );
}

const styles = StyleSheet.create({ cover: { position: 'absolute', inset: 0, pointerEvents: 'auto' } });
