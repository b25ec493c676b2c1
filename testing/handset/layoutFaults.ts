import type { Device } from './native/host';
import { isControl, labelOf } from './screen';
import { isScrollView, isText, lineage, numberOr, ownersOf, pageFrame, type Sizes, textOf, type View } from './view';

/** In points: less is rounding, or comes of the guessed size of texts. */
const TOLERANCE = 8;
/** One fault can displace all that follows it. */
const MOST_LISTED = 5;

const isTransparent = ({ props }: View) => numberOr(props.opacity, 1) < 0.05;
const isFoldedAway = ({ props }: View) => props.height === 0 || props.maxHeight === 0;
const isPlacedFreely = ({ props }: View) => props.position === 'absolute';
const clips = ({ props }: View) => props.overflow === 'hidden';
/** It is drawn elsewhere than its frame says. */
const isTurned = ({ props: { transform } }: View) => Array.isArray(transform) && transform.some((step) => step.rotate);
const scrollsVertically = (view: View) => isScrollView(view) && view.props.flexDirection !== 'row';

const hasContent = (view: View): boolean =>
  (isText(view) && textOf(view).trim() !== '') ||
  (isScrollView(view) && view.children.some(({ frame }) => frame.height > 0)) ||
  view.children.some((child) => !isPlacedFreely(child) && !isFoldedAway(child) && hasContent(child));

function lacksHeight(view: View) {
  return view.frame.height < 1 && hasContent(view) && 'has content but no height';
}

/** The box keeps to its limit, and its parent makes room for the height. */
function leavesGap({ props, frame }: View) {
  const isLimited = Math.abs(frame.height - numberOr(props.maxHeight, Infinity)) < 1;
  return isLimited && numberOr(props.height, 0) > frame.height + TOLERANCE && 'has a height beyond its own limit';
}

function liesOutOfReach(view: View) {
  const around = lineage(view);
  const scrollsAt = around.findIndex((above, index) => index > 0 && isScrollView(above));
  const [content, scrollView] = [around[scrollsAt - 1], around[scrollsAt]];
  if (!content || !scrollView || !(isText(view) || isControl(view))) return false;
  const between = around.slice(0, scrollsAt - 1);
  if (between.slice(1).some(clips) || between.some(isTurned)) return false;

  const end = (start: 'x' | 'y', size: 'width' | 'height') =>
    between.reduce((sum, { frame }) => sum + frame[start], view.frame[size]) -
    Math.max(content.frame[size], scrollView.frame[size]);
  const beyond = Math.round(scrollsVertically(scrollView) ? end('y', 'height') : end('x', 'width'));
  return beyond > TOLERANCE && `ends ${beyond} points beyond its scroll view's content`;
}

function liesUnderBar(view: View, { viewport, insets }: Device) {
  if (!isControl(view) || lineage(view).some(scrollsVertically)) return false;
  const { x, y, width, height } = pageFrame(view);
  const middle = y + height / 2;
  if (x + width <= 0 || x >= viewport.width || y + height <= 0 || y >= viewport.height) return false;
  // A backdrop is meant to reach there.
  if (height > viewport.height / 4) return false;
  return (middle < insets.top || middle > viewport.height - insets.bottom) && 'lies under a system bar';
}

/** Only the outermost of the boxes that grew together counts, and it names the innermost. */
function isStretched(view: View, shrunk: Sizes) {
  for (const axis of ['width', 'height'] as const) {
    const excess = (each: View) => Math.round(each.frame[axis] - (shrunk.get(each) ?? each.frame)[axis]);
    const hasGrown = (each: View) => excess(each) > TOLERANCE;
    const { parent } = view;
    if (!hasGrown(view) || !parent || !shrunk.has(parent) || hasGrown(parent)) continue;
    const innermost = (each: View): View => each.children.filter(hasGrown).map(innermost)[0] ?? each;
    const cause = innermost(view);
    return { view: cause, fault: `has ${excess(cause)} points more ${axis} than its content needs` };
  }
}

/** What Yoga has made of the shown views that no user should meet. */
export function findLayoutFaults(shown: View[], device: Device, shrunk: Sizes): string[] {
  const faults = shown
    .filter((view) => !lineage(view).some((above) => isTransparent(above) || isFoldedAway(above)))
    .flatMap((view) => {
      const fault = lacksHeight(view) || leavesGap(view) || liesOutOfReach(view) || liesUnderBar(view, device);
      return (fault ? { view, fault } : isStretched(view, shrunk)) ?? [];
    })
    .map(({ view, fault }) => `"${labelOf(view).slice(0, 40)}" ${fault}, in ${ownersOf(view)}`);
  return [...new Set(faults)].slice(0, MOST_LISTED);
}
