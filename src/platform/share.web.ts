import type { Share } from './interfaces/share';
import { simulator } from './simulator';
import { disk } from './simulator/disk';
import { showNotice } from './simulator/notices';
import { element, hasPage } from './simulator/page';

export const share: Share = {
  async open(request) {
    simulator.perform('share.open', request);
    showNotice(['The share sheet opens with', request.message, request.url].filter(Boolean).join('\n'));
    return { action: simulator.read('share').action, activityType: null };
  },
  async openFile(path, options) {
    simulator.perform('share.openFile', path, options);
    const bytes = await disk.read(path);
    if (!hasPage) return;
    const href = URL.createObjectURL(new Blob([bytes.slice()], { type: options?.mimeType }));
    Object.assign(element('a', ''), { href, download: path.split('/').at(-1) }).click();
    URL.revokeObjectURL(href);
  },
};
