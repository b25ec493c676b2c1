import { system } from '../system';
import type { SmsConsent } from './interface';

type Library = typeof import('@eabdullazyanov/react-native-sms-user-consent');

export const smsConsent: SmsConsent = {
  subscribe(listener) {
    if (!system.isAndroid) return () => {};
    const { startSmsHandling }: Library = require('@eabdullazyanov/react-native-sms-user-consent');
    return startSmsHandling((event) => {
      if (event?.sms) listener(event.sms);
    });
  },
};
