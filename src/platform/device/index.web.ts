import { simulator } from '../simulator';
import type { Device } from './interface';

const MODELS = { ios: ['iPhone 15', 'iPad Air'], android: ['Pixel 8', 'Pixel Tablet'] } as const;

const facts = () => simulator.read('device');

export const device: Device = {
  get appVersion() {
    return facts().appVersion;
  },
  buildNumber: '1',
  applicationId: 'com.tavorin.preview',
  get model() {
    return MODELS[facts().os][facts().isTablet ? 1 : 0];
  },
  get isTablet() {
    return facts().isTablet;
  },
  get language() {
    return facts().language;
  },
  get region() {
    return facts().region;
  },
  async getUniqueId() {
    simulator.check('device.getUniqueId');
    return facts().uniqueId;
  },
};
