import { useLanguageContext, useThemeContext } from '@/contexts';
import { ask } from '@/platform/dialogs/ask';

/** Asks before an action, destructive unless said otherwise, in the system's alert and the app's theme. Answers whether the user agreed. */
export function useConfirm() {
  const { theme } = useThemeContext();
  const { t } = useLanguageContext();

  return async (
    title: string,
    message: string | undefined,
    action: string,
    style: 'destructive' | 'default' = 'destructive',
    refusal?: string,
  ) =>
    (await ask(
      title,
      message,
      [
        { text: refusal ?? t.locale.cancel, style: 'cancel', answer: false },
        { text: action, style, answer: true },
      ],
      { userInterfaceStyle: theme, cancelable: style === 'default' },
    )) ?? false;
}
