import { simulator } from '../simulator';
import { hasPage } from '../simulator/page';
import type { Clipboard } from './interface';

export const clipboard: Clipboard = {
  async setString(text) {
    simulator.perform('clipboard.setString', text);
    // A browser refuses to write to the clipboard while the page has no focus. This is ignored, as it never happens on
    // a phone.
    if (hasPage) await navigator.clipboard?.writeText(text).catch(() => {});
  },
};
