import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { smsConsent } from '@/platform/smsConsent';
import { CODE_LENGTH } from './codeBoxes';

const CODE_IN_TEXT = new RegExp(`\\b\\d{${CODE_LENGTH}}\\b`);

/** Takes the code out of an incoming SMS. Of two code screens in the stack, only the one in front listens. */
export function useSmsCode(onCode: (code: string) => void): void {
  const isFocused = useIsFocused();
  const receive = useEffectEvent((text: string) => {
    const code = CODE_IN_TEXT.exec(text)?.[0];
    if (code) onCode(code);
  });

  useEffect(() => (isFocused ? smsConsent.subscribe((text) => receive(text)) : undefined), [isFocused]);
}
