import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useLanguageContext } from '@/contexts';
import { useLatestRequest } from '@/core/requests';
import { failureHandler, showFailure } from '../failures';
import { useAttempt } from '../useAttempt';
import { useCodeEntry } from './useCodeEntry';

interface CodeScreenOptions<Outcome> {
  /** Answers whether a code went out. */
  send(): Promise<boolean>;
  /** Answers `null` for a code that is refused. */
  check(code: string): Promise<Outcome | null>;
  onAccepted?(outcome: Outcome): void;
  /** The last character puts the keyboard away. */
  hidesKeyboard?: boolean;
}

export type CodeScreenState = ReturnType<typeof useCodeScreen>;

/** A code check as a step of signing in. It opens with a code on its way. */
export function useCodeScreen<Outcome>({ send, check, onAccepted, hidesKeyboard }: CodeScreenOptions<Outcome>) {
  const { t } = useLanguageContext();
  const attempt = useAttempt<'send' | 'check'>();
  const quietSend = useLatestRequest();
  const [isPending, setIsPending] = useState(true);

  function verify(code: string) {
    attempt.start('check', () => check(code), {
      onAnswer: (outcome) => (outcome === null ? showFailure(t, 'wrong_verification') : onAccepted?.(outcome)),
      onError: failureHandler(t, 'Error validating phone code:', 'wrong_verification'),
    });
  }

  const entry = useCodeEntry((code) => {
    if (hidesKeyboard) Keyboard.dismiss();
    verify(code);
  });

  const afterSending = {
    onAnswer(isSent: boolean) {
      if (!isSent) return showFailure(t, 'wrong_verification');
      setIsPending(true);
      entry.restartCountdown();
    },
    onError: failureHandler(t, 'Error sending verification code:', 'wrong_verification'),
  };

  return {
    entry,
    isPending,
    isBusy: attempt.isBusy,
    onVerify: () => verify(entry.code),
    onSendVerificationCode: () => attempt.start('send', send, afterSending),
    /** Without the button's spinner. */
    sendQuietly: () => void quietSend.run(send, afterSending),
    /** Hides the boxes and stops the countdown until the next code has gone out. */
    withdraw: () => setIsPending(false),
  };
}
