// The mounted views, laid out by Yoga at each commit.
import { type Fiber, isInput, isModal, isText, ownersOf, type Props, type ShadowNode, type View } from '../view';
import { followScreens, showAgain } from './dialogs';
import { fire } from './events';
import { host, isIOS, windowFrame } from './host';
import { checkForScreenReader } from './screenReader';
import { checkProps } from './signatures';
import { applyStyle, textMeasurer, yogaConfig } from './styles';
import { announceChange, nativeStyle } from './views';

export const createView = (tag: number, type: string, fiber: Fiber): View => ({
  tag,
  type,
  fiber,
  props: {},
  children: [],
  frame: { x: 0, y: 0, width: 0, height: 0 },
  scrolled: { x: 0, y: 0 },
});

export const root = createView(1, 'Root', {});
/** By tag, oldest first. */
export const mountedViews = new Map<number, View>();
const everLaidOut = new WeakSet<View>();

function applyProps(view: View) {
  if (!view.mounted) return;
  const props = { ...view.mounted.shadow.props, ...view.directProps };
  view.props = Object.assign(props, nativeStyle(view, props));
  for (const name in props) {
    if (Number.isNaN(props[name])) host.report('NaN for a native view', `${view.type}.${name} in ${ownersOf(view)}`);
  }
  checkProps(view, props);
  applyStyle(view.mounted.yoga, props);
}

function unmount(view: View) {
  for (const child of view.children) unmount(child);
  view.mounted?.yoga.free();
  view.mounted = undefined;
  view.children = [];
  mountedViews.delete(view.tag);
}

function mount(shadow: ShadowNode, parent?: View) {
  const { view } = shadow;
  const before = view.mounted?.shadow;
  const yoga = view.mounted?.yoga ?? host.yoga.Node.create(yogaConfig);
  if (before === shadow) return yoga;

  Object.assign(view, { parent, mounted: { shadow, yoga } });
  mountedViews.set(view.tag, view);
  if (before?.props !== shadow.props) {
    applyProps(view);
    announceChange(view, before?.props);
    showAgain(view);
    if (before?.props.activityState !== shadow.props.activityState) followScreens(mountedViews.values());
    if (!before) checkForScreenReader(view);
  }
  if (isText(view) || isInput(view)) {
    if (!before) yoga.setMeasureFunc(textMeasurer(view));
    yoga.markDirty();
    return yoga;
  }

  // iOS dismisses a window whose view React has hidden.
  const shownNodes = shadow.children.filter(({ view, props }) => !isIOS || !isModal(view) || props.display !== 'none');
  const children = shownNodes.map((child) => child.view);
  const isSame =
    children.length === view.children.length && children.every((child, index) => child === view.children[index]);
  for (const child of isSame ? [] : view.children) {
    if (child.mounted) yoga.removeChild(child.mounted.yoga);
    if (!children.includes(child)) unmount(child);
  }
  const nodes = shownNodes.map((child) => mount(child, view));
  if (!isSame) for (const [index, node] of nodes.entries()) yoga.insertChild(node, index);
  view.children = children;
  return yoga;
}

function readLayout(view: View) {
  const yoga = view.mounted?.yoga;
  if (!yoga?.hasNewLayout()) return;
  yoga.markLayoutSeen();
  const { left, top, width, height } = yoga.getComputedLayout();
  const [before, frame] = [view.frame, { x: left || 0, y: top || 0, width: width || 0, height: height || 0 }];
  const isSame = everLaidOut.has(view) && Object.values(before).join() === Object.values(frame).join();
  view.frame = frame;
  if (view.props.onLayout && !isSame) {
    everLaidOut.add(view);
    fire(view, 'Layout', { layout: frame });
  }
  if (view.props.display !== 'none') for (const child of view.children) readLayout(child);
}

/** Makes room for a keyboard of that height, which on a phone only `react-native-keyboard-controller` does. */
export function coverWithKeyboard(height: number): void {
  const controller = [...mountedViews.values()].find(({ type }) => type === 'KeyboardControllerView');
  if (!controller) return;
  for (const name of ['KeyboardMoveStart', 'KeyboardMoveEnd']) fire(controller, name, { height, progress: 1 });
}

export const calculateLayout = () => root.mounted?.yoga.calculateLayout(windowFrame.width, windowFrame.height);

function layOut() {
  calculateLayout();
  readLayout(root);
}

export function commit(children: ShadowNode[]): void {
  mount({ view: root, props: host.viewport, children });
  followScreens(mountedViews.values());
  layOut();
}

export function setDirectProps(view: View, props: Props): void {
  view.directProps = { ...view.directProps, ...props };
  applyProps(view);
  if (root.mounted?.yoga.isDirty()) layOut();
}
