import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type SupportType, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { Modal } from '../modal/Modal';
import { supportPageAddress } from './pageAddresses';
import { usePageAddress } from './usePageAddress';
import { WebPage } from './WebPage';

interface SupportModalProps {
  /** The kind of support page. The page shows while this is set. */
  type: SupportType | null;
  onClose: () => void;
}

/** The site's support page. If the user is signed in to the app, they are signed in there too. */
export function SupportModal({ type, onClose }: SupportModalProps) {
  const { colors, theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const insets = useSafeAreaInsets();
  const address = usePageAddress(
    type !== null,
    (tokens) => (type ? supportPageAddress({ languageCode: language.code, user, theme, type }, tokens) : undefined),
    type,
  );

  return (
    <Modal
      visible={type !== null}
      setIsModalVisible={onClose}
      title={t.locale.support}
      showClose
      noScroll
      holdsWebPage
      noPadding
      headerBackgroundColor={colors.headerRed}
      headerColor={colors.headerRedText}
      headerBorderColor={colors.headerRed}
      style={{ paddingBottom: insets.bottom }}
    >
      {address && (
        <WebPage
          incognito
          source={{ uri: address.uri }}
          mixedContentMode="never"
          accessibilityLabel={t.locale.support}
        />
      )}
    </Modal>
  );
}
