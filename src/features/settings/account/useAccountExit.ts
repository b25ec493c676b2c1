import { useLanguageContext, useThemeContext } from '@/contexts';
import { withDeadline } from '@/core/http';
import { showMessage } from '@/core/messages';
import { navigate, watchFront } from '@/core/navigation';
import { type Step, useWrite } from '@/core/requests';
import { settings } from '@/core/settings';
import { fillPlaceholders } from '@/locales';
import { dialogs } from '@/platform/dialogs';
import { pushPlatform } from '@/platform/pushPlatform';
import { system } from '@/platform/system';
import { signOut } from '@/services/signOut';
import { announceAccountDeleted } from '@/services/signOutEvent';
import { deleteAccount } from '../api';
import { mentions } from './mentions';

const withSupportContacts = (text: string) =>
  [text, settings.supportPhone, settings.supportEmail, settings.supportSite].filter(Boolean).join('\n');

async function leaveAccount({ isDeleted = false } = {}) {
  await signOut();
  if (isDeleted) announceAccountDeleted();
  // Not awaited, so that the home screen opens without waiting for the push platform.
  if (system.isIOS) pushPlatform.setUserPermission(false).catch(console.error);
}

/**
 * Signs out or deletes the account. Both first wait for the user's changes to be saved, but only for a limited time.
 * A slower save is not stopped, but a failure after the sign-out is not reported. If somebody else signs in during the
 * wait, they stay signed in and keep their account.
 */
export function useAccountExit(save: () => Promise<void>) {
  const { theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const exit = useWrite<'signOut' | 'deletion'>();
  const { locale } = t;

  /**
   * `leave` ends in a sign-out, after which `useWrite` calls no handlers. So this function itself opens the home
   * screen.
   */
  async function saveAndLeave(leave: () => Promise<void>, step: Step) {
    const isInFront = watchFront();
    await withDeadline(save()).catch(() => {});
    await step(leave);
    if (isInFront()) navigate('Home');
  }

  function onExit() {
    void exit.run((_, step) => saveAndLeave(leaveAccount, step), { name: 'signOut', logLine: 'Error signing out:' });
  }

  async function onDelete() {
    const requiredText = locale.delete_account_text;
    const typed = await dialogs.prompt({
      title: locale.irreversible_warning,
      message: `${locale.p_contiuneDelete} ${fillPlaceholders(locale.delete_account_continue, { requiredText })}`,
      placeholder: requiredText,
      confirmText: locale.delete,
      cancelText: locale.Cancel,
      isDestructive: true,
      userInterfaceStyle: theme,
    });
    if (typed !== null) await handleAccountDeletion(typed, requiredText);
  }

  async function handleAccountDeletion(typed: string, requiredText: string) {
    if (typed.trim().toLocaleLowerCase(language.code) !== requiredText.toLocaleLowerCase(language.code)) {
      showMessage({
        message: fillPlaceholders(locale.delete_account_continue_error, { requiredText }),
        type: 'danger',
      });
      return;
    }

    const remove = (step: Step) => async () => {
      await deleteAccount();
      await step(() => leaveAccount({ isDeleted: true }));
    };

    await exit.run((_, step) => saveAndLeave(remove(step), step), {
      name: 'deletion',
      logLine: 'Error deleting account:',
      failureMessage: (error) =>
        mentions(error, 'User cannot delete')
          ? withSupportContacts(locale.user_cannot_delete_specific_error)
          : locale.delete_account_error,
    });
  }

  return { onExit, onDelete, isSigningOut: exit.isRunning('signOut'), isDeleting: exit.isRunning('deletion') };
}
