import type { IconName } from '../icons';
import type { Colors } from '../theme/palette';

export interface ActionButtonItem {
  icon: IconName;
  text: string;
  callback: () => void;
  /** The kind of button that replaces the speed dial if this is the screen's only action. */
  type?: 'valuation' | 'investment';
  /** Fills the icon with the brand gradient, if this is one of the `otherActions`. */
  gradient?: boolean;
}

/** The content of a screen's speed dial. */
export interface ActionButtonList {
  mainAction: ActionButtonItem;
  /** In display order. The first one is next to the main button. */
  otherActions?: ActionButtonItem[];
}

export interface ActionButtonConfig {
  list: ActionButtonList;
  /** The colour of the main button and the icons. Without one, the dial is blue. */
  color?: string;
}

export function redDial(
  colors: Colors,
  mainAction: ActionButtonItem,
  otherActions: ActionButtonItem[],
): ActionButtonConfig {
  return { list: { mainAction, otherActions }, color: colors.tavorinRed };
}
