import { simulator } from '../simulator';
import type { Shortcuts } from './interface';

export const shortcuts: Shortcuts = {
  async setShortcuts(items) {
    simulator.check('shortcuts.setShortcuts');
    simulator.write('shortcuts', { items });
  },
  async getInitialShortcut() {
    simulator.check('shortcuts.getInitialShortcut');
    const { launchedBy } = simulator.read('shortcuts');
    simulator.write('shortcuts', { launchedBy: null });
    return launchedBy;
  },
  onShortcutItemPressed: (listener) => simulator.on('shortcutPress', listener),
};
