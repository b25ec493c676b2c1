import { useEffect, useEffectEvent } from 'react';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { backButton } from '@/platform/backButton';
import { dialogs } from '@/platform/dialogs';
import { signOut } from '@/services/signOut';

/** Returns a function that asks whether to sign out. Android's back key asks too, but does nothing during a save. */
export function useSignOutQuestion(isSaving: boolean): () => void {
  const { t } = useLanguageContext();
  const { theme } = useThemeContext();

  function ask() {
    dialogs.alert(
      t.locale.p_contiuneDelete_1,
      t.locale.unsuccessfull_register,
      [
        { text: t.locale.Cancel, style: 'cancel' },
        { text: t.locale.n_signout, onPress: () => void signOut() },
      ],
      { userInterfaceStyle: theme },
    );
  }

  const onBackKey = useEffectEvent(() => {
    if (!isSaving) ask();
    return true;
  });
  useEffect(() => backButton.subscribe(() => onBackKey()), []);

  return ask;
}
