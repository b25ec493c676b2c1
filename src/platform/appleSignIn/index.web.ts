import { simulator } from '../simulator';
import { identityToken } from '../simulator/identityToken';
import { system } from '../system';
import type { AppleSignIn } from './interface';

export const appleSignIn: AppleSignIn = {
  async signIn({ refresh = false }) {
    simulator.perform('appleSignIn.signIn', { refresh });
    const { cancels, hasSignedIn, user, email, givenName, familyName } = simulator.read('appleAccount');
    if (cancels) return null;
    simulator.write('appleAccount', { hasSignedIn: true });
    return {
      identityToken: identityToken({ sub: user, email: email ?? undefined }),
      user: system.isIOS ? user : null,
      ...(hasSignedIn ? { email: null, givenName: null, familyName: null } : { email, givenName, familyName }),
    };
  },
  onCredentialRevoked: (listener) => simulator.on('appleCredentialRevoked', () => listener()),
};
