/** The font family of each weight. Don't set a numeric weight too: Android would make the text even bolder. */
export const fontFamilies = {
  thin: 'Inter-Thin',
  extraLight: 'Inter-ExtraLight',
  light: 'Inter-Light',
  regular: 'Inter-Regular',
  medium: 'Inter-Medium',
  semiBold: 'Inter-SemiBold',
  bold: 'Inter-Bold',
  extraBold: 'Inter-ExtraBold',
  black: 'Inter-Black',
} as const;

/** Style for italic text. iOS doesn't slant this font by itself, so `fontStyle` would have no effect there. */
export const italicStyle = { fontFamily: 'Inter-Italic' };

/** Style for the assistant's name, which has a font with serifs. */
export const assistantTitleStyle = { fontFamily: 'LibreBaskerville-Bold' };

export type FontWeightName = keyof typeof fontFamilies;

/** Numeric weights, only for library components that need the family and the weight as separate settings. */
export const weights = {
  thin: '100',
  extraLight: '200',
  light: '300',
  regular: '400',
  medium: '500',
  semiBold: '600',
  bold: '700',
  extraBold: '800',
  black: '900',
} as const satisfies Record<FontWeightName, string>;
