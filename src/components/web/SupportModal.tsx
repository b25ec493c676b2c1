import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type SupportType, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { Modal } from '../modal/Modal';
import { supportPageAddress } from './pageAddresses';
import { usePageAddress } from './usePageAddress';
import { WebPage } from './WebPage';

interface SupportModalProps {
  isVisible: boolean;
  setIsModalVisible: (isVisible: boolean) => void;
  type: SupportType;
}

/** The site's support page, which knows the user when one is signed in. */
export function SupportModal({ isVisible, setIsModalVisible, type }: SupportModalProps) {
  const { colors, theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user } = useUserContext();
  const insets = useSafeAreaInsets();
  const address = usePageAddress(isVisible, (tokens) =>
    supportPageAddress({ languageCode: language.code, user, theme, type }, tokens),
  );

  return (
    <Modal
      visible={isVisible}
      setIsModalVisible={setIsModalVisible}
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
