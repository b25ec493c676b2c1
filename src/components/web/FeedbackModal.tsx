import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { Modal } from '../modal/Modal';
import { usePageSheetInsets } from '../modal/usePageSheetInsets';
import { feedbackPage } from './feedbackPage';
import { WebPage } from './WebPage';

/** Long enough to read the widget's thanks. */
const CLOSE_AFTER_SENDING_MS = 2000;

export function FeedbackModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { colors } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const { bottom } = usePageSheetInsets();

  function receive(message: string) {
    if (message === 'close') onClose();
    if (message === 'feedback-sent') setTimeout(onClose, CLOSE_AFTER_SENDING_MS);
  }

  return (
    <Modal
      visible={visible}
      setIsModalVisible={onClose}
      noScroll
      noPadding
      holdsWebPage
      style={{ paddingBottom: bottom }}
    >
      <WebPage
        source={{ html: feedbackPage(user, language.isoCode, colors, t) }}
        accessibilityLabel={t.locale.feedback}
        spinnerColor={colors.alwaysWhite}
        onMessage={receive}
      />
    </Modal>
  );
}
