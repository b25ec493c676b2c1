import { useLanguageContext, useThemeContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { attempt } from '@/core/requests';
import { requestPasswordLink } from '@/features/auth';
import { dialogs } from '@/platform/dialogs';

/** Offers to send the link by which the user creates a first password or resets a forgotten one. */
export function usePasswordLink(email: string) {
  const { theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { locale } = t;

  async function createPassword() {
    const { isDone } = await attempt(() => requestPasswordLink(email, language), {
      logLine: 'Error creating password (forgotPassword flow):',
      failureMessage: locale.error,
    });
    if (isDone) showMessage({ message: locale.email_forgot_pwd, type: 'success' });
  }

  return function sendPassword(kind: 'create' | 'reset') {
    const [title, message] =
      kind === 'create'
        ? [locale.p_createPwd, locale.password_creation_link]
        : [locale.p_changePwd, locale.password_reset_link];
    dialogs.alert(
      title,
      message,
      [
        { text: locale.password_creation_link_send, onPress: createPassword },
        { text: locale.Cancel, style: 'cancel' },
      ],
      { userInterfaceStyle: theme },
    );
  };
}
