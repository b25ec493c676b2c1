import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useLanguageContext } from '@/contexts';
import { useWrite } from '@/core/requests';
import { isRefusal, showFailure, signInReport } from '../failures';
import { type CodeEntry, useCodeEntry } from './useCodeEntry';

interface CodeScreenOptions<Outcome> {
  /** Sends a code. Rejects if none was sent. */
  send(): Promise<unknown>;
  check(code: string, signal: AbortSignal): Promise<Outcome | 'refused'>;
  /** Called after a correct code, to go on with the sign-in. */
  onAccepted?(outcome: Outcome): void;
  /** Hides the keyboard when all characters have been entered for the first time. */
  hidesKeyboard?: boolean;
}

export type CodeScreenState = ReturnType<typeof useCodeScreen>;

/**
 * The code check on a sign-in screen. When the screen opens, a code has already been sent, or `sendQuietly` sends one.
 */
export function useCodeScreen<Outcome>({ send, check, onAccepted, hidesKeyboard }: CodeScreenOptions<Outcome>) {
  const { t } = useLanguageContext();
  // The first complete code is checked at once, even while a new code is being sent.
  const attempt = useWrite<'send' | 'check'>('runsAlongside');
  const quietSend = useWrite('supersedes');
  const [isPending, setIsPending] = useState(true);

  function verify(code: string, empty: CodeEntry['empty']) {
    void attempt.run((signal) => check(code, signal), {
      name: 'check',
      ...signInReport(t, 'Error validating phone code:', 'wrong_verification'),
      onDone(outcome) {
        if (outcome !== 'refused') return;
        showFailure(t, 'wrong_verification');
        empty(code);
      },
      onError: (error) => isRefusal(error) && empty(code),
      leadOn: (outcome) => outcome !== 'refused' && onAccepted?.(outcome),
    });
  }

  const entry = useCodeEntry((code, empty) => {
    if (hidesKeyboard) Keyboard.dismiss();
    verify(code, empty);
  });

  /** Hides the boxes and stops the countdown until the next code has gone out. */
  const withdraw = () => setIsPending(false);

  function sendAnew() {
    // Empties the boxes at once, because the new code may reach the user before the service's answer reaches the app.
    entry.empty();
    return send();
  }

  const afterSending = {
    ...signInReport(t, 'Error sending verification code:'),
    onDone() {
      setIsPending(true);
      entry.restartCountdown();
    },
  };

  return {
    entry,
    isPending,
    isBusy: attempt.isBusy,
    onVerify: () => verify(entry.code, entry.empty),
    onSendVerificationCode: () => void attempt.run(sendAnew, { ...afterSending, name: 'send' }),
    /** Sends a code without a tap on the button, and shows no spinner. If the sending fails, the boxes are hidden. */
    sendQuietly: () => void quietSend.run(sendAnew, { ...afterSending, onError: withdraw }),
    withdraw,
  };
}
