import { frameOf, type HighlightArea, type Size, type TutorialStep } from '@/components';
import type { Coordinate, PolygonRecord } from '@/core/geometry';
import { boundsOfPolygons } from '@/core/geometry';
import type { IconName } from '@/core/icons';
import type { LanguageFile } from '@/locales';

type StepId = 'welcome' | 'breadcrumbs' | 'layers' | 'zoom' | 'tap_polygon' | 'long_press';

export interface MapTutorialStep extends TutorialStep {
  id: StepId;
  position: 'center' | 'top-left' | 'bottom-center';
}

/** The map that the tutorial lies over. */
export interface Stage extends Size {
  topMargin: number;
  bottomInset: number;
  isSplitScreen: boolean;
}

const GAP = 20;
const LOWEST_CARD = 150;

export function mapTutorialSteps(t: LanguageFile, { width, height, topMargin, bottomInset }: Stage): MapTutorialStep[] {
  const step = (id: StepId, icon: IconName, position: MapTutorialStep['position'], area?: HighlightArea) => ({
    id,
    icon,
    position,
    title: t.locale[`map_tutorial_${id}`],
    description: t.locale[`map_tutorial_${id}_desc`],
    highlightArea: area && { ...area, borderRadius: area.width === 44 ? 22 : 8 },
  });

  return [
    step('welcome', 'panel-map', 'center'),
    step('breadcrumbs', 'chevron-right', 'top-left', { right: 26, y: 10 + topMargin, width: 240, height: 44 }),
    step('layers', 'layers', 'top-left', { x: 10, y: 10 + topMargin, width: 44, height: 44 }),
    step('zoom', 'zoom-in', 'center', { right: 10, bottom: bottomInset + 5, width: 44, height: 150 }),
    step('tap_polygon', 'press-polygon', 'bottom-center', {
      x: 30,
      y: 90 + topMargin,
      width: width - 60,
      height: height * 0.7 - 20,
    }),
    step('long_press', 'press-point', 'bottom-center', { right: 70, y: 80 + topMargin, width: 100, height: 100 }),
  ];
}

/** Keeps the card between the map's upper and lower controls, and off the highlighted area wherever there is room. */
export function cardPosition({ position, highlightArea }: MapTutorialStep, stage: Stage) {
  const highest = 100 + stage.topMargin;
  const foot = 80 + stage.bottomInset;
  if (position === 'bottom-center') return { bottom: foot };

  const room = stage.height - highest - foot;
  const cardHeight = Math.max(LOWEST_CARD, Math.min(stage.isSplitScreen ? 200 : 280, room * 0.6));
  const middle = highest + (room - cardHeight) / 2;
  const lowest = highest + room - cardHeight;
  const within = (top: number) => ({ top: Math.max(highest, Math.min(top, lowest)) });
  if (!highlightArea) return position === 'center' ? within(middle) : { top: highest + GAP };

  const frame = frameOf(highlightArea, stage);
  const frameBottom = frame.top + frame.height;
  const [over, under] = [frame.top - cardHeight - GAP, frameBottom + GAP];

  if (position === 'center') {
    const overlaps = middle < frameBottom && middle + cardHeight > frame.top;
    if (!overlaps) return within(middle);
    return within(under <= lowest ? under : over);
  }

  if (room >= cardHeight + 60) {
    const isOver = frame.top > stage.height / 2 && over >= highest;
    return { top: isOver ? over : Math.min(Math.max(under, highest), lowest) };
  }
  const [roomOver, roomUnder] = [frame.top - highest - GAP, stage.height - foot - under];
  if (roomOver >= roomUnder && roomOver >= LOWEST_CARD) return { top: Math.max(highest, over) };
  return { top: roomUnder >= LOWEST_CARD ? Math.min(under, lowest) : middle };
}

/** The middle of the smallest region, which is the likeliest to be built up. */
export function demonstrationPoint(polygons: readonly PolygonRecord[]): Coordinate | undefined {
  let smallest: { area: number; corners: Coordinate[] } | undefined;
  for (const polygon of polygons) {
    const box = boundsOfPolygons([polygon]);
    const area = box && (box.north - box.south) * (box.east - box.west);
    if (area !== undefined && (!smallest || area < smallest.area)) smallest = { area, corners: polygon.coordinates };
  }
  if (!smallest) return undefined;

  const { corners } = smallest;
  const mean = (axis: keyof Coordinate) => corners.reduce((sum, corner) => sum + corner[axis], 0) / corners.length;
  return { latitude: mean('latitude'), longitude: mean('longitude') };
}
