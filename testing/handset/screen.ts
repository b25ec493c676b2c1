// What the user sees of the mounted views.
import { isInput, isModal, isScrollView, isText, lineage, textOf, type View } from './view';

export type Name = string | RegExp;

const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  props.activityState === 0 ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants';

/** A view and those within it, in reading order. Of a native stack only the top screen shows. */
export function shownIn(view: View): View[] {
  if (isHidden(view)) return [];
  return [view, ...(view.type === 'RNSScreenStack' ? view.children.slice(-1) : view.children).flatMap(shownIn)];
}

/** The latest modal covers all else, even one that a hidden screen has opened. */
export const topModal = (views: Iterable<View>) =>
  [...views].findLast((view) => isModal(view) && view.props.visible !== false && !view.isTakenDown);

export const roleOf = ({ props }: View) => props.role ?? props.accessibilityRole;
export const stateOf = ({ props }: View): Record<string, unknown> => Object(props.accessibilityState);

export const textsIn = (view: View) => shownIn(view).filter(isText).map(textOf);

/** An icon's glyph is no part of it. */
export const labelOf = (view: View) =>
  String(view.props.accessibilityLabel ?? view.props.placeholder ?? textsIn(view).join(' '))
    .replace(/\p{Co}/gu, '')
    .trim();

export const matches = (text: string, name: Name) => (typeof name === 'string' ? text === name : name.test(text));

export const isControl = (view: View) =>
  isInput(view) || (!isScrollView(view) && roleOf(view) !== undefined && Boolean(view.fiber.memoizedProps?.onClick));

/** Whether no view around it keeps the touches from it. */
export const isTouchable = (view: View) =>
  !lineage(view).some(
    ({ props }, level) => props.pointerEvents === 'none' || (level > 0 && props.pointerEvents === 'box-only'),
  );

const isSpinnerOrSkeleton = (view: View) =>
  stateOf(view).busy === true ||
  (/ActivityIndicator|ProgressBar/.test(view.type) && view.props.animating !== false) ||
  (roleOf(view) === 'progressbar' && Object(view.props.accessibilityValue).now === undefined);

/** One beside a web view waits for the page's script, which never runs here. */
export const isLoader = (view: View) =>
  isSpinnerOrSkeleton(view) && !shownIn(view.parent ?? view).some(({ type }) => type === 'RNCWebView');
