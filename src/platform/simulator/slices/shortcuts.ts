import type { PressedShortcut, ShortcutItem } from '../../shortcuts/interface';

/** The quick actions on the app's icon, and the one that starts the app. */
export const shortcuts: { items: readonly ShortcutItem[]; launchedBy: PressedShortcut | null } = {
  items: [],
  launchedBy: null,
};
