import type { HighlightArea, Size, TutorialStep } from '@/components';
import type { IconName } from '@/core/icons';
import type { LanguageFile } from '@/locales';

/** The overlay's size and the safe area's insets. They place the frames around the controls: no control is measured. */
export interface Stage extends Size {
  top: number;
  bottom: number;
  /** The map is beside the home screen. The header then has the currency in place of the map button. */
  isSplitScreen: boolean;
  /** The map shows the world. The search bar then has no button that leads a level up. */
  isAtWorld: boolean;
}

export interface HomeTutorialStep extends TutorialStep {
  position: 'top' | 'center';
  /** The framed control folds away as the screen scrolls. */
  needsTopOfScreen: boolean;
}

type Topic =
  | 'welcome'
  | 'profile'
  | 'currency'
  | 'map'
  | 'search'
  | 'search_back'
  | 'find_location'
  | 'actions'
  | 'expand_actions';

const square = (side: number) => ({ width: side, height: side });

export function homeTutorialSteps({ locale }: LanguageFile, stage: Stage): HomeTutorialStep[] {
  const { width, top, bottom, isSplitScreen, isAtWorld } = stage;
  const headerButton = (right: number) => ({ right, y: top + 8, ...square(35) });
  const rows: [Topic, IconName, HomeTutorialStep['position'], HighlightArea?][] = [
    ['welcome', 'home', 'center'],
    ['profile', 'user', 'top', { x: 18, y: top + 3, ...square(44) }],
    ['currency', 'dollar', 'top', headerButton(isSplitScreen ? 18 : 58)],
    ['map', 'panel-map', 'top', headerButton(12)],
    ['search', 'search', 'top', { x: 0.085 * width, y: top + 53, width: 0.825 * width, height: 44 }],
    ['search_back', 'undo-alt', 'top', { right: 61, y: top + 59, ...square(30) }],
    ['find_location', 'location-crosshairs', 'top', { right: 26, y: top + 59, ...square(30) }],
    ['actions', 'plus', 'center', { right: 16, bottom: bottom + 60, width: 220, height: 64 }],
    ['expand_actions', 'chevron-up', 'center', { right: 16, bottom: bottom + 60, ...square(64) }],
  ];

  const isThere = (topic: Topic) => !(topic === 'map' ? isSplitScreen : topic === 'search_back' && isAtWorld);
  return rows
    .filter(([topic]) => isThere(topic))
    .map(([topic, icon, position, highlightArea]) => ({
      title: locale[`home_tutorial_${topic}`],
      description: locale[`home_tutorial_${topic}_desc`],
      icon,
      position,
      highlightArea,
      needsTopOfScreen: topic !== 'welcome' && topic !== 'profile',
    }));
}

const HEADER_HEIGHT = 100;
const BOTTOM_RESERVE = 40;
const USUAL_CARD_HEIGHT = 280;

/** Places the card under the header, or in the middle of the room that is left beneath the header. */
export function getCardPositionStyle({ position }: HomeTutorialStep, { height, top, bottom }: Stage) {
  const header = HEADER_HEIGHT + top;
  const spare = position === 'center' ? height - header - bottom - BOTTOM_RESERVE - USUAL_CARD_HEIGHT : 0;
  return { top: header + Math.max(20, spare / 2) };
}
