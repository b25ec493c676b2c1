import type { Unsubscribe } from '../listeners';

/** A quick action on the app's home-screen icon. */
export interface ShortcutItem {
  type: 'valuation' | 'search' | 'create_event' | 'share' | 'valuationDetail';
  title: string;
  /** Only iOS shows it. */
  subTitle?: string;
  /** The name of an Android icon resource; iOS shows a matching symbol. */
  iconName: 'ic_plus' | 'ic_search' | 'ic_calendar_plus' | 'ic_share' | 'ic_arrow';
  /** The property that a "valuationDetail" opens. */
  data: { id?: number | string };
}

/** The system keeps the list across updates of the app, so a press may be of a type that no longer exists. */
export interface PressedShortcut extends Pick<ShortcutItem, 'data'> {
  type: string;
}

export interface Shortcuts {
  /** Replaces the whole list. */
  setShortcuts(items: readonly ShortcutItem[]): Promise<void>;
  /** The action that launched the app. It is returned only once. */
  getInitialShortcut(): Promise<PressedShortcut | null>;
  /** Calls `listener` for presses while the app runs. */
  onShortcutItemPressed(listener: (shortcut: PressedShortcut) => void): Unsubscribe;
}
