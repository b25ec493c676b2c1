import { useState } from 'react';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { updateUser } from '@/core/account';
import { showMessage } from '@/core/messages';
import { navigate } from '@/core/navigation';
import { settings } from '@/core/settings';
import { fillPlaceholders } from '@/locales';
import { dialogs } from '@/platform/dialogs';
import { pushPlatform } from '@/platform/pushPlatform';
import { system } from '@/platform/system';
import { signOut } from '@/services/signOut';
import { announceAccountDeleted } from '@/services/signOutEvent';
import { deleteAccount } from '../api';
import { attempt, mentions } from '../attempt';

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
  const { setUser } = useUserContext();
  const [isSigningOut, setIsSigningOut] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  const { locale } = t;

  async function onExit() {
    setIsSigningOut(true);
    await saveChanges();
    await leaveAccount();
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

    setIsDeleting(true);
    await saveChanges();
    const refusal = (error: unknown) =>
      mentions(error, 'User cannot delete')
        ? withSupportContacts(locale.user_cannot_delete_specific_error)
        : locale.delete_account_error;
    if (await attempt(deleteAccount(), 'Error deleting account:', refusal)) await leaveAccount({ isDeleted: true });
    // The user stays, and the next save must build on the one just made.
    else await updateUser(setUser);
    setIsDeleting(false);
  }

  return { onExit, onDelete, isSigningOut, isDeleting };
}
