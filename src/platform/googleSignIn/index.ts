import { system } from '../system';
import type { GoogleSignIn } from './interface';

type Library = typeof import('@react-native-google-signin/google-signin');

let sdk: Library['GoogleSignin'] | undefined;

export const googleSignIn: GoogleSignIn = {
  configure({ webClientId, iosClientId }) {
    if (!webClientId || (system.isIOS && !iosClientId)) return;
    const library: Library = require('@react-native-google-signin/google-signin');
    sdk = library.GoogleSignin;
    sdk.configure({ webClientId, iosClientId, offlineAccess: false, profileImageSize: 120 });
  },
  async signIn() {
    if (!sdk) throw new Error('This build has no Google client id');
    await sdk.hasPlayServices();
    const { type } = await sdk.signIn();
    return type === 'success' ? (await sdk.getTokens()).idToken : null;
  },
  async signOut() {
    if (sdk?.hasPreviousSignIn()) await sdk.signOut();
  },
};
