import { dialogs } from '.';
import type { AlertButton, AlertOptions } from './interface';

interface Choice<Answer> extends Omit<AlertButton, 'onPress'> {
  answer: Answer;
}

/**
 * Asks in an alert and waits for the answer, which is `undefined` if the alert closes without one. On Android that also
 * happens when another alert opens, since Android shows only one at a time.
 */
export function ask<Answer>(
  title: string,
  message: string | undefined,
  choices: readonly Choice<Answer>[],
  options?: Omit<AlertOptions, 'onDismiss'>,
): Promise<Answer | undefined> {
  return new Promise((resolve) => {
    const buttons = choices.map(({ answer, ...button }) => ({ ...button, onPress: () => resolve(answer) }));
    dialogs.alert(title, message, buttons, { ...options, onDismiss: () => resolve(undefined) });
  });
}
