import { useLanguageContext, useThemeContext } from '@/contexts';
import { ask } from '@/platform/dialogs/ask';

/**
 * Asks in the system's alert before an action, and returns whether the user agreed. The action shows as destructive
 * unless said otherwise.
 */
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
