// Android draws a modal in a dialog, which leaves the screen and returns with the modal's view, and that with its screen.
import { isModal, type View } from '../view';
import { isIOS } from './host';

const lastAttached = new WeakMap<View, boolean>();

function isAttached(view: View): boolean {
  const { parent, props } = view;
  const isBeneathAnother = parent?.type === 'RNSScreenStack' && parent.children.at(-1) !== view;
  if (props.activityState === 0 || isBeneathAnother || parent?.isTakenDown) return false;
  return !parent || isAttached(parent);
}

/** To be called whenever a screen may have left the native hierarchy, or returned to it. */
export function followScreens(views: Iterable<View>): void {
  if (isIOS) return;
  for (const view of views) {
    if (!isModal(view)) continue;
    const [before, now] = [lastAttached.get(view), isAttached(view)];
    if (before !== undefined && before !== now) view.isTakenDown = !now;
    lastAttached.set(view, now);
  }
}

/** Any change of a modal's props brings its dialog up, even without a screen. */
export function showAgain(view: View): void {
  if (isModal(view)) view.isTakenDown = false;
}
