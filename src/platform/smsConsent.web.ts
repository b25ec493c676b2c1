import type { SmsConsent } from './interfaces/smsConsent';
import { simulator } from './simulator';
import { system } from './system';

export const smsConsent: SmsConsent = {
  subscribe: (listener) => (system.isAndroid ? simulator.on('sms', listener) : () => {}),
};
