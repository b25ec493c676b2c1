import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CheckBox, FloatingIconButton, Modal, WebPage } from '@/components';
import { useContactsContext, useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { getHeaders, withQuery } from '@/core/http';
import { consentModalUrl } from '@/core/links';
import { useRequest } from '@/core/requests';

/**
 * The terms on which contacts are sent to the service. Ticking the box accepts them; closing the window in any other
 * way declines them.
 */
export function ContactConsentModal() {
  const { colors } = useThemeContext();
  const { t, labels } = useLanguageContext();
  const { isLogin, reloadUser } = useUserContext();
  const { consentQuestion, requiresConsent, answerConsent } = useContactsContext();
  const insets = useSafeAreaInsets();

  function decline() {
    answerConsent(false);
    if (isLogin) void reloadUser();
  }

  return (
    <Modal
      visible={consentQuestion !== null}
      label={labels.webPage}
      setIsModalVisible={decline}
      noScroll
      noPadding
      style={styles.body}
    >
      <FloatingIconButton iconName="close" onPress={decline} />
      <View style={styles.page}>
        <TermsPage />
      </View>
      <View style={[styles.box, { marginBottom: insets.bottom }]}>
        <CheckBox
          isRequired
          label={t.locale.need_contact}
          iconColor={colors.tavorinBlue}
          state={!requiresConsent && !consentQuestion}
          stateFunc={() => answerConsent(true)}
        />
      </View>
    </Modal>
  );
}

/**
 * Returns the user's token as a header, so that it never stands in the page's address. If there is no token, the page
 * opens as for a visitor.
 */
async function authorization(): Promise<Record<string, string>> {
  const token = await getHeaders().then(
    (headers) => headers.Authorization,
    () => undefined,
  );
  return token ? { Authorization: token } : {};
}

function TermsPage() {
  const { theme } = useThemeContext();
  const { language } = useLanguageContext();
  const { data: headers } = useRequest(authorization);
  if (!headers) return null;

  const uri = withQuery(consentModalUrl[language.value], { device: 'mobile', theme });
  return <WebPage isPrivate source={{ uri, headers }} />;
}

const styles = StyleSheet.create({
  body: { gap: 0 },
  page: { flex: 1, overflow: 'hidden', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  box: { paddingVertical: 15, paddingHorizontal: 20 },
});
