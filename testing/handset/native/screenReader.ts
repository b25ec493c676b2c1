// What a browser does for a screen reader, and a phone leaves to the app.
import { ownersOf, textOf, type View } from '../view';
import { host, isIOS } from './host';
import { later } from './runtime';

const spoken = new Set<string>();

export const announceForAccessibility = (text: string) => void spoken.add(text);

/** A little later than the view, since an effect does it. */
const SPOKEN_WITHIN_MS = 500;

export function checkForScreenReader(view: View): void {
  const asked = view.fiber.memoizedProps ?? {};
  // Android has no such property.
  if (isIOS && asked['aria-modal'] === true && !view.props.accessibilityViewIsModal) {
    host.report('A phone ignores aria-modal', `${view.type} in ${ownersOf(view)}`);
  }
  if (asked.role !== 'alert' && asked.accessibilityRole !== 'alert') return;
  later(() => {
    const text = textOf(view);
    // An icon is a character of its font.
    const isSpoken = [...spoken].some((announced) => text.includes(announced));
    if (view.mounted && !isSpoken) host.report('A phone does not speak an alert', `"${text}" in ${ownersOf(view)}`);
  }, SPOKEN_WITHIN_MS);
}
