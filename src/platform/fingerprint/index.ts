import type { Fingerprint } from './interface';

type Library = typeof import('@fingerprintjs/fingerprintjs-pro-react-native');

export const fingerprint: Fingerprint = {
  async getVisitorId(options) {
    if (!options.apiKey) throw new Error('This build has no fingerprint key');
    const { FingerprintJsProAgent }: Library = require('@fingerprintjs/fingerprintjs-pro-react-native');
    return new FingerprintJsProAgent(options).getVisitorId();
  },
};
