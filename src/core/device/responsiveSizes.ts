import { Dimensions } from 'react-native';
import { isTabletDevice } from './facts';

export const ScreenSizeCategory = { SMALL: 'small', MEDIUM: 'medium', LARGE: 'large', EXTRA_LARGE: 'xl' } as const;
export type ScreenSizeCategory = (typeof ScreenSizeCategory)[keyof typeof ScreenSizeCategory];

const sizesByCategory = {
  small: { minHeight: 160, heightShare: 0.18, space: 12, borderRadius: 8, iconSize: 40, fontSize: 14 },
  medium: { minHeight: 180, heightShare: 0.2, space: 16, borderRadius: 12, iconSize: 48, fontSize: 16 },
  large: { minHeight: 200, heightShare: 0.22, space: 20, borderRadius: 16, iconSize: 56, fontSize: 18 },
  xl: { minHeight: 220, heightShare: 0.24, space: 24, borderRadius: 20, iconSize: 64, fontSize: 20 },
} satisfies Record<ScreenSizeCategory, object>;

/** The blank space in a row of two cards: 16 points at each side and 16 between the cards. */
const ROW_MARGINS = 48;
const TABLET_CARD_HEIGHT = 280;
const CARD_RATIO = { narrowest: 0.8, widest: 1.4 };

function getScreenSizeCategory(width: number): ScreenSizeCategory {
  if (width < 375) return ScreenSizeCategory.SMALL;
  if (width < 800) return ScreenSizeCategory.MEDIUM;
  return width < 1200 ? ScreenSizeCategory.LARGE : ScreenSizeCategory.EXTRA_LARGE;
}

/** The limits on the card's proportions are applied last, so they can raise a tablet's capped height again. */
function cardHeight(wanted: number, windowWidth: number, isTablet: boolean): number {
  const width = (windowWidth - ROW_MARGINS) / 2;
  const capped = isTablet ? Math.min(wanted, TABLET_CARD_HEIGHT) : wanted;
  return Math.round(Math.min(Math.max(capped, width / CARD_RATIO.widest), width / CARD_RATIO.narrowest));
}

/**
 * Card, spacing and text sizes for a window. A width or height that is missing or 0 is taken from the current window.
 */
export function getResponsiveDimensions(width?: number, height?: number, isTablet = isTabletDevice()) {
  const window = Dimensions.get('window');
  const windowWidth = width || window.width;
  const screenCategory = getScreenSizeCategory(windowWidth);
  const { minHeight, heightShare, space, borderRadius, iconSize, fontSize } = sizesByCategory[screenCategory];
  const wantedHeight = Math.max(minHeight, (height || window.height) * heightShare);

  return {
    card: {
      width: '50%' as const,
      height: cardHeight(wantedHeight, windowWidth, isTablet),
      padding: space,
      borderRadius,
      iconSize,
      fontSize,
      gap: space,
    },
    spacing: { containerPadding: space, itemGap: space, rowGap: space },
    text: { title: fontSize, description: fontSize - 2, caption: fontSize - 4 },
    screenCategory,
  };
}

export const getResponsiveCardDimensions = (width: number, height: number, isTablet: boolean) =>
  getResponsiveDimensions(width, height, isTablet).card;

export const getResponsiveSpacing = (width: number, isTablet: boolean) =>
  getResponsiveDimensions(width, undefined, isTablet).spacing;

export const getResponsiveTextSizes = (width: number, isTablet: boolean) =>
  getResponsiveDimensions(width, undefined, isTablet).text;
