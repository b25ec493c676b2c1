import { simulator } from '../simulator';
import { identityToken } from '../simulator/identityToken';
import type { GoogleSignIn } from './interface';

export const googleSignIn: GoogleSignIn = {
  configure: () => simulator.record('googleSignIn.configure'),
  async signIn() {
    simulator.perform('googleSignIn.signIn');
    const { cancels, user, email, givenName, familyName } = simulator.read('googleAccount');
    if (cancels) return null;
    simulator.write('googleAccount', { hasSignedIn: true });
    return identityToken({ sub: user, email, given_name: givenName, family_name: familyName });
  },
  async signOut() {
    if (!simulator.read('googleAccount').hasSignedIn) return;
    simulator.perform('googleSignIn.signOut');
    simulator.write('googleAccount', { hasSignedIn: false });
  },
};
