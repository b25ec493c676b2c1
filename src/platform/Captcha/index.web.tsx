import { useEffect, useEffectEvent } from 'react';
import { simulator } from '../simulator';
import type { CaptchaProps } from './interface';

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
