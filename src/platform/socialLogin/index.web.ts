import { simulator } from '../simulator';
import type { SocialLogin } from './interface';

export const socialLogin: SocialLogin = {
  start: () => simulator.record('socialLogin.start'),
};
