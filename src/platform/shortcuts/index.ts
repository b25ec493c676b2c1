import { type Action, addListener, initial, setItems } from 'expo-quick-actions';
import { system } from '../system';
import type { PressedShortcut, ShortcutItem, Shortcuts } from './interface';

const iosSymbols: Record<ShortcutItem['iconName'], Action['icon']> = {
  ic_plus: 'symbol:plus',
  ic_search: 'symbol:magnifyingglass',
  ic_calendar_plus: 'symbol:calendar.badge.plus',
  ic_share: 'symbol:square.and.arrow.up',
  ic_arrow: 'symbol:arrow.right',
};

function toAction({ type, title, subTitle, iconName, data }: ShortcutItem): Action {
  return {
    id: type,
    title,
    subtitle: subTitle,
    icon: system.isIOS ? iosSymbols[iconName] : iconName,
    // The id is stored as text, which both systems keep unchanged.
    params: data.id === undefined ? {} : { id: String(data.id) },
  };
}

const toPress = ({ id, params }: Action): PressedShortcut => ({
  type: id,
  data: typeof params?.id === 'string' ? { id: params.id } : {},
});

let launchAction = initial;

export const shortcuts: Shortcuts = {
  setShortcuts: (items) => setItems(items.map(toAction)),
  async getInitialShortcut() {
    const action = launchAction;
    launchAction = undefined;
    return action ? toPress(action) : null;
  },
  onShortcutItemPressed(listener) {
    const subscription = addListener((action) => listener(toPress(action)));
    return () => subscription.remove();
  },
};
