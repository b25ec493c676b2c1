import type { PressedShortcut, ShortcutItem } from '../../shortcuts/interface';

/** The quick actions on the app's icon. `launchedBy` is the action that the app was started with. */
export const shortcuts: { items: readonly ShortcutItem[]; launchedBy: PressedShortcut | null } = {
  items: [],
  launchedBy: null,
};
