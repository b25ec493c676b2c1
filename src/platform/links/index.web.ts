import { simulator } from '../simulator';
import { showNotice } from '../simulator/notices';
import { launchParameters } from '../simulator/page';
import type { Links } from './interface';

const APP_SCHEME = 'tavorin:';

const hasHandler = (url: string) => simulator.read('links').schemes.some((scheme) => url.startsWith(`${scheme}:`));

export const links: Links = {
  async getInitialUrl() {
    simulator.check('links.getInitialUrl');
    return launchParameters.get('link') ?? simulator.read('links').initialUrl;
  },
  subscribe: (listener) => simulator.on('link', listener),
  async canOpen(url) {
    simulator.check('links.canOpen');
    return hasHandler(url);
  },
  async open(url) {
    simulator.perform('links.open', url);
    if (!hasHandler(url)) throw new Error('No app can open this link');
    if (url.startsWith(APP_SCHEME)) return simulator.emit('link', url);
    const number = /^tel(?:prompt)?:(.*)/.exec(url)?.[1];
    showNotice(number ? `Dialler: ${number}` : `Another app opens ${url}`);
  },
  async openSettings() {
    simulator.perform('links.openSettings');
    showNotice('The system settings open');
  },
};
