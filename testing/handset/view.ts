import type { Node as YogaNode } from 'yoga-layout/load';

export type Props = Record<string, unknown>;

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Fiber {
  type?: { name?: string } | null;
  return?: Fiber | null;
  memoizedProps?: Props;
}

/** One version of a view, as React commits it. */
export interface ShadowNode {
  view: View;
  props: Props;
  children: ShadowNode[];
}

/** A native view: what all the versions of a shadow node share. */
export interface View {
  tag: number;
  type: string;
  fiber: Fiber;
  /** React's, then those that were set past it, then those that the native side sets. */
  props: Props;
  /** Set past React, by an animation. */
  directProps?: Props;
  parent?: View;
  children: View[];
  /** Within its parent. */
  frame: Frame;
  scrolled: { x: number; y: number };
  /** A modal that Android has taken down with the view around it. */
  isTakenDown?: boolean;
  /** Absent before it is mounted, and afterwards. */
  mounted?: { shadow: ShadowNode; yoga: YogaNode };
}

export type Sizes = Map<View, Pick<Frame, 'width' | 'height'>>;

export const numberOr = (value: unknown, fallback: number) => (typeof value === 'number' ? value : fallback);

export const isInput = ({ type }: View) => type.includes('TextInput');
export const isText = ({ type }: View) => type === 'RCTText';
export const isScrollView = ({ type }: View) => type.endsWith('ScrollView');
export const isModal = ({ type }: View) => type.endsWith('ModalHostView');
/** Placed by the system, not by its parent. */
export const isWindow = (view: View) => isModal(view) || view.type === 'RNSFullWindowOverlay';

const joinedText = ({ view, props, children }: ShadowNode): string =>
  view.type === 'RCTRawText' ? String(props.text) : children.map(joinedText).join('');

export const textOf = ({ mounted }: View) => (mounted ? joinedText(mounted.shadow) : '');

/** The view and those around it, up to its window. */
export function lineage(view: View): View[] {
  return view.parent && !isWindow(view) ? [view, ...lineage(view.parent)] : [view];
}

function translation({ props: { transform }, frame }: View, axis: 'X' | 'Y'): number {
  const steps: Props[] = Array.isArray(transform) ? transform : [];
  const size = axis === 'X' ? frame.width : frame.height;
  const points = (value: unknown) =>
    typeof value === 'string' ? (Number.parseFloat(value) * size) / 100 : numberOr(value, 0);
  return steps.reduce((sum, step) => sum + points(step[`translate${axis}`]), 0);
}

/** Where a view is on the display. Of its transforms only the shifts count. */
export function pageFrame(view: View): Frame {
  const frame = { ...view.frame, x: view.scrolled.x, y: view.scrolled.y };
  for (const step of lineage(view)) {
    const origin = isWindow(step) ? { x: 0, y: numberOr(step.props.top, 0) } : step.frame;
    frame.x += origin.x - step.scrolled.x + translation(step, 'X');
    frame.y += origin.y - step.scrolled.y + translation(step, 'Y');
  }
  return frame;
}

/** The components around a view, innermost first. */
export function ownersOf(view: View): string {
  const names: string[] = [];
  for (let fiber: Fiber['return'] = view.fiber; fiber && names.length < 10; fiber = fiber.return) {
    const name = fiber.type?.name;
    if (name && !/^(View|Text$|TextImpl|Pressable|Touchable|animated|Wrapper)/i.test(name)) names.push(name);
  }
  return names.join(' < ');
}
