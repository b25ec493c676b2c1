import { useLanguageContext, useThemeContext } from '@/contexts';
import { dialogs } from '@/platform/dialogs';

/** Asks before an action, destructive unless said otherwise, in the system's alert and the app's theme. Answers whether the user agreed. */
export function useConfirm() {
  const { theme } = useThemeContext();
  const { t } = useLanguageContext();

  return (
    title: string,
    message: string | undefined,
    action: string,
    style: 'destructive' | 'default' = 'destructive',
    refusal?: string,
  ) =>
    new Promise<boolean>((resolve) => {
      dialogs.alert(
        title,
        message,
        [
          { text: refusal ?? t.locale.cancel, style: 'cancel', onPress: () => resolve(false) },
          { text: action, style, onPress: () => resolve(true) },
        ],
        { userInterfaceStyle: theme, cancelable: style === 'default', onDismiss: () => resolve(false) },
      );
    });
}
