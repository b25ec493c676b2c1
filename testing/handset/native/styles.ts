// From a view's props to its Yoga node.
import type { MeasureFunction, Node } from 'yoga-layout/load';
import { isInput, numberOr, type Props, textOf, type View } from '../view';
import { host } from './host';

const Y = host.yoga;

export const yogaConfig = Y.Config.create();
// As React Native sets it.
yogaConfig.setErrata(Y.ERRATA_ALL);
yogaConfig.setPointScaleFactor(3);

type Setter = (node: Node, value: unknown) => void;
type Length = number | `${number}%`;

const isLength = (value: unknown): value is Length => typeof value === 'number' || /^-?[\d.]+%$/.test(String(value));
const length = (value: unknown) => (isLength(value) ? value : undefined);
const number = (value: unknown) => numberOr(value, Number.NaN);

/** Yoga's constant for a style's keyword. */
const keyword = (group: string, value: unknown) =>
  Reflect.get(Y, `${group}_${String(value).replace('nowrap', 'no-wrap').replaceAll('-', '_').toUpperCase()}`);

const setters = new Map<string, Setter>(
  Object.entries<Setter>({
    display: (node, value) => node.setDisplay(keyword('DISPLAY', value)),
    position: (node, value) => node.setPositionType(keyword('POSITION_TYPE', value)),
    overflow: (node, value) => node.setOverflow(keyword('OVERFLOW', value)),
    flexDirection: (node, value) => node.setFlexDirection(keyword('FLEX_DIRECTION', value)),
    flexWrap: (node, value) => node.setFlexWrap(keyword('WRAP', value)),
    justifyContent: (node, value) => node.setJustifyContent(keyword('JUSTIFY', value)),
    alignItems: (node, value) => node.setAlignItems(keyword('ALIGN', value)),
    alignSelf: (node, value) => node.setAlignSelf(keyword('ALIGN', value)),
    alignContent: (node, value) => node.setAlignContent(keyword('ALIGN', value)),
    flex: (node, value) => node.setFlex(number(value)),
    flexGrow: (node, value) => node.setFlexGrow(number(value)),
    flexShrink: (node, value) => node.setFlexShrink(number(value)),
    flexBasis: (node, value) => node.setFlexBasis(length(value) ?? 'auto'),
    aspectRatio: (node, value) => node.setAspectRatio(number(value)),
    width: (node, value) => node.setWidth(length(value) ?? 'auto'),
    height: (node, value) => node.setHeight(length(value) ?? 'auto'),
    minWidth: (node, value) => node.setMinWidth(length(value)),
    minHeight: (node, value) => node.setMinHeight(length(value)),
    maxWidth: (node, value) => node.setMaxWidth(length(value)),
    maxHeight: (node, value) => node.setMaxHeight(length(value)),
    gap: (node, value) => node.setGap(Y.GUTTER_ALL, length(value)),
    rowGap: (node, value) => node.setGap(Y.GUTTER_ROW, length(value)),
    columnGap: (node, value) => node.setGap(Y.GUTTER_COLUMN, length(value)),
  }),
);

for (const side of ['', 'Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical']) {
  const edge = keyword('EDGE', side || 'all');
  setters.set(`margin${side}`, (node, value) => node.setMargin(edge, value === 'auto' ? value : length(value)));
  setters.set(`padding${side}`, (node, value) => node.setPadding(edge, length(value)));
  setters.set(`border${side}Width`, (node, value) => node.setBorder(edge, number(value)));
  if (!side.endsWith('al')) {
    setters.set(side.toLowerCase() || 'inset', (node, value) => node.setPosition(edge, length(value)));
  }
}

const blank = Y.Node.create(yogaConfig);
const draft = Y.Node.create(yogaConfig);

/** By way of a draft, so that the node is laid out again only if its style has changed. */
export function applyStyle(node: Node, props: Props): void {
  draft.copyStyle(blank);
  for (const [name, value] of Object.entries(props)) {
    if (value !== null && value !== undefined) setters.get(name)?.(draft, value);
  }
  node.copyStyle(draft);
}

/** In ems: the means of the app's font. An icon's glyph is square. */
const LETTER_WIDTH = 0.53;
const LINE_HEIGHT = 1.21;
const ICON = /^[\ue000-\uf8ff\u{f0000}-\u{fffff}]$/u;

export const textMeasurer =
  (view: View): MeasureFunction =>
  (room, mode) => {
    const { props } = view;
    const text = isInput(view) ? String(props.text || props.placeholder || '') : textOf(view);
    const size = numberOr(props.fontSize, 14);
    const widths = ICON.test(text) ? [size] : text.split('\n').map((line) => line.length * size * LETTER_WIDTH);
    const width = Math.min(Math.ceil(Math.max(...widths)), mode === Y.MEASURE_MODE_UNDEFINED ? Infinity : room);
    const lines = widths.reduce((sum, natural) => sum + Math.max(1, Math.ceil(natural / Math.max(width, size))), 0);
    const limit = isInput(view) && !props.multiline ? 1 : numberOr(props.numberOfLines, 0) || Infinity;
    return { width, height: Math.min(lines, limit) * numberOr(props.lineHeight, size * LINE_HEIGHT) };
  };
