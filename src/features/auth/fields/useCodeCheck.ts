import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useLanguageContext } from '@/contexts';
import { confirmWrite, type Step, useWrite } from '@/core/requests';
import type { Channel } from '../code/channels';
import { useCodeEntry } from '../code/useCodeEntry';
import { failureReport, showFailure } from '../failures';
import { sendCode, validateCode } from './api';

export type CodeCheck = ReturnType<typeof useCodeCheck>;

/** Verifies a field's value with a one-time code. Each opening of the sheet sends a new code and allows one check. */
export function useCodeCheck(channel: Channel, address: string, onProven: (address: string) => void) {
  const { t, language } = useLanguageContext();
  const attempt = useWrite<'send' | 'check'>('supersedes');
  const [isOpen, setIsOpen] = useState(false);
  /** The token of the latest code. If the user enters the code before the token has arrived, the check waits for it. */
  const token = useRef<Promise<string>>(undefined);
  const [sentTo, setSentTo] = useState<string>();
  const close = () => setIsOpen(false);

  function check(code: string) {
    if (attempt.isRunning('check')) return;
    Keyboard.dismiss();
    async function validate(_: AbortSignal, step: Step) {
      const sentToken = (await token.current) ?? '';
      return step(() => confirmWrite(validateCode(sentToken, code, language)));
    }
    void attempt.run(validate, {
      name: 'check',
      ...failureReport(t, 'Error validating code:', 'too_many_requests'),
      onDone({ success }) {
        close();
        if (success) onProven(address);
        else showFailure(t, 'wrong_verification');
      },
      onError: close,
    });
  }

  const entry = useCodeEntry(check);

  function send() {
    entry.empty();
    const sending = sendCode(channel, address, language);
    token.current = sending;
    void attempt.run(() => sending, {
      name: 'send',
      ...failureReport(t, 'Error sending code:'),
      onDone() {
        setSentTo(address);
        entry.restartCountdown();
      },
      onError: close,
    });
  }

  return {
    channel,
    entry,
    isOpen,
    isPending: sentTo === address,
    isBusy: attempt.isBusy,
    send,
    check: () => check(entry.code),
    close,
    open() {
      // The Verify pill can be tapped again until the sheet has covered it.
      if (isOpen) return;
      entry.reset();
      setIsOpen(true);
      send();
    },
    expire() {
      setSentTo(undefined);
      close();
    },
  };
}
