import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { navigate } from '@/core/navigation';
import { useWrite } from '@/core/requests';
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
  if (system.isIOS) await pushPlatform.setUserPermission(false).catch(console.error);
  navigate('Home');
}

/** Signing out and deleting the account. Each first saves what the user has changed. */
export function useAccountExit(saveChanges: () => Promise<void>) {
  const { theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { reloadUser } = useUserContext();
  const exit = useWrite<'signOut' | 'deletion'>();
  const { locale } = t;

  function onExit() {
    void exit.run(() => saveChanges().then(() => leaveAccount()), {
      name: 'signOut',
      logLine: 'Error signing out:',
      changesSignIn: true,
    });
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

    async function remove() {
      await saveChanges();
      await deleteAccount();
      await leaveAccount({ isDeleted: true });
    }

    await exit.run(remove, {
      name: 'deletion',
      changesSignIn: true,
      logLine: 'Error deleting account:',
      failureMessage: (error) =>
        mentions(error, 'User cannot delete')
          ? withSupportContacts(locale.user_cannot_delete_specific_error)
          : locale.delete_account_error,
      // The user stays, and their record must show what has just been saved.
      onError: () => reloadUser(),
    });
  }

  return { onExit, onDelete, isSigningOut: exit.isRunning('signOut'), isDeleting: exit.isRunning('deletion') };
}
