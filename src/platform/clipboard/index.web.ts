import { simulator } from '../simulator';
import { hasPage } from '../simulator/page';
import type { Clipboard } from './interface';

export const clipboard: Clipboard = {
  async setString(text) {
    simulator.perform('clipboard.setString', text);
    // A browser refuses the clipboard to a page without focus; a phone never does.
    if (hasPage) await navigator.clipboard?.writeText(text).catch(() => {});
  },
};
