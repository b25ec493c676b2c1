import { useEffect, useEffectEvent } from 'react';
import type { CaptchaProps } from './interfaces/captcha';
import { simulator } from './simulator';

export function Captcha({ onVerify, onExpire }: CaptchaProps) {
  const answer = useEffectEvent(() => {
    const { token } = simulator.read('captcha');
    if (token) onVerify(token);
    else onExpire();
  });

  useEffect(() => {
    const timer = setTimeout(() => answer());
    return () => clearTimeout(timer);
  }, []);

  return null;
}
