import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useLanguageContext } from '@/contexts';
import type { Channel } from '../code/channels';
import { useCodeEntry } from '../code/useCodeEntry';
import { showFailure } from '../failures';
import { useAttempt } from '../useAttempt';
import { sendCode, validateCode } from './api';

export type CodeCheck = ReturnType<typeof useCodeCheck>;

/** Proves a field's value with a one-time code. Each opening sends a new code and allows one check. */
export function useCodeCheck(channel: Channel, address: string, onProven: (address: string) => void) {
  const { t, language } = useLanguageContext();
  const attempt = useAttempt<'send' | 'check'>();
  const [isOpen, setIsOpen] = useState(false);
  const [token, setToken] = useState('');
  const [sentTo, setSentTo] = useState<string>();
  const close = () => setIsOpen(false);

  function check(code: string) {
    Keyboard.dismiss();
    attempt.start('check', () => validateCode(token, code, language), {
      onAnswer(answer) {
        close();
        if (answer?.success) onProven(address);
        else showFailure(t, 'wrong_verification');
      },
      onError(error) {
        console.error('Error validating code:', error);
        close();
        showFailure(t, 'too_many_requests');
      },
    });
  }

  const entry = useCodeEntry(check);

  function send() {
    attempt.start('send', () => sendCode(channel, address, language), {
      onAnswer(answer) {
        if (!answer?.verificationToken) return close();
        setToken(answer.verificationToken);
        setSentTo(address);
        entry.restartCountdown();
      },
      onError(error) {
        console.error('Error sending code:', error);
        close();
      },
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
      entry.reset();
      setToken('');
      setIsOpen(true);
      send();
    },
    expire() {
      setSentTo(undefined);
      close();
    },
  };
}
