import { simulator } from '../simulator';
import { system } from '../system';
import type { SmsConsent } from './interface';

export const smsConsent: SmsConsent = {
  subscribe: (listener) => (system.isAndroid ? simulator.on('sms', listener) : () => {}),
};
