import { simulator } from '../simulator';
import { showNotice } from '../simulator/notices';
import { offerFile } from '../simulator/offerFile';
import type { Share } from './interface';

export const share: Share = {
  async open(request) {
    simulator.perform('share.open', request);
    showNotice(['The share sheet opens with', request.message, request.url].filter(Boolean).join('\n'));
    return { action: simulator.read('share').action, activityType: null };
  },
  async openFile(path, options) {
    simulator.perform('share.openFile', path, options);
    await offerFile(path, options?.mimeType);
  },
};
