import type { SocialLogin } from './interfaces/socialLogin';
import { simulator } from './simulator';

export const socialLogin: SocialLogin = {
  start: () => simulator.record('socialLogin.start'),
};
