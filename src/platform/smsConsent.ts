import type { SmsConsent } from './interfaces/smsConsent';
import { system } from './system';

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
