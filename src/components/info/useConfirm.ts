import { useLanguageContext, useThemeContext } from '@/contexts';
import { dialogs } from '@/platform/dialogs';

/** Asks before a destructive action, in the system's alert and the app's theme. Answers whether the user agreed. */
export function useConfirm() {
  const { theme } = useThemeContext();
  const { t } = useLanguageContext();

  return (title: string, message: string | undefined, action: string) =>
    new Promise<boolean>((resolve) => {
      dialogs.alert(
        title,
        message,
        [
          { text: t.locale.cancel, style: 'cancel', onPress: () => resolve(false) },
          { text: action, style: 'destructive', onPress: () => resolve(true) },
        ],
        { userInterfaceStyle: theme, onDismiss: () => resolve(false) },
      );
    });
}
