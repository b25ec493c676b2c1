import type { DimensionValue, ViewStyle } from 'react-native';
import type { Colors } from '@/core/theme/palette';
import type { ShimmerBarProps } from './ShimmerBar';

/** A part of a skeleton: either a shimmering bar, or a box that contains further parts. */
export type Shape = { bar: ShimmerBarProps } | { style: ViewStyle; children: Shape[] };

/** The values on which a skeleton's layout may depend. */
export interface Frame {
  colors: Colors;
  /** A share of the content pane's width, in points. */
  percent: (share: number) => number;
  safeTop: number;
  isIOS: boolean;
  /** The sizes that the caller has set, for the layouts that use them. */
  width?: number | `${number}%`;
  height: number;
  radius?: number;
}

export interface Layout {
  /** The bars are grey, whatever `reverse` of `ShimmerPlaceholder` is set to. */
  isAlwaysGrey?: boolean;
  /** How the items are arranged: in a list's columns, scrolling sideways, in a styled box, or just once. */
  arrangement: 'list' | 'strip' | 'box' | 'page';
  style?: ViewStyle;
  item: (frame: Frame, index: number) => Shape;
}

export const bar = (width: DimensionValue, height: number, radius = 12, style?: ViewStyle): Shape => ({
  bar: { width, height, radius, style },
});

export const circle = (size: number, style?: ViewStyle): Shape => bar(size, size, size / 2, style);

export const column = (style: ViewStyle, ...children: Shape[]): Shape => ({ style, children });

export const row = (style: ViewStyle, ...children: Shape[]): Shape =>
  column({ flexDirection: 'row', alignItems: 'center', ...style }, ...children);

/** A row with its shapes spread out to both ends. */
export const spread = (style: ViewStyle, ...children: Shape[]): Shape =>
  row({ justifyContent: 'space-between', ...style }, ...children);

/** Bars of these widths, all with the same height and radius. */
export const bars = (widths: DimensionValue[], height: number, radius = 12): Shape[] =>
  widths.map((width) => bar(width, height, radius));

/** Equal cells across a row, each with the same shapes. */
export const cells = (count: number, style: ViewStyle, ...children: Shape[]): Shape[] =>
  Array.from({ length: count }, () => column({ flex: 1, alignItems: 'center', ...style }, ...children));

export const rule = (backgroundColor: string, style?: ViewStyle): Shape =>
  column({ height: 1, backgroundColor, ...style });
