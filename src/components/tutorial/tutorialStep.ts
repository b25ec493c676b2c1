import type { IconName } from '@/core/icons';

export interface Size {
  width: number;
  height: number;
}

/** The frame around a control. Its position can be measured from any side of the overlay. */
export interface HighlightArea extends Size {
  x?: number;
  right?: number;
  y?: number;
  bottom?: number;
  /** @default 12 */
  borderRadius?: number;
}

export interface TutorialStep {
  title: string;
  description: string;
  icon: IconName;
  highlightArea?: HighlightArea;
}

export function frameOf({ x = 0, y = 0, right, bottom, width, height }: HighlightArea, overlay: Size) {
  return {
    left: right === undefined ? x : overlay.width - right - width,
    top: bottom === undefined ? y : overlay.height - bottom - height,
    width,
    height,
  };
}
