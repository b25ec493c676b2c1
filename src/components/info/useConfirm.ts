import { useLanguageContext, useThemeContext } from '@/contexts';
import { ask } from '@/platform/dialogs/ask';

/**
 * Returns a function that asks the user in the system's alert before an action, and returns whether they agreed. The
 * button of the action looks destructive by default.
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
