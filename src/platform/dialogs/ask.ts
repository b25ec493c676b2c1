import { dialogs } from '.';
import type { AlertButton, AlertOptions } from './interface';

interface Choice<Answer> extends Omit<AlertButton, 'onPress'> {
  answer: Answer;
}

/**
 * Asks in an alert and waits for the answer. None comes when the alert goes unanswered: Android shows one at a time, and
 * a newer one takes the older down.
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
