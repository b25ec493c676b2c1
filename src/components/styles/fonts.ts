/** A face is chosen by its family name, never by a numeric weight: Android would otherwise thicken it twice. */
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

/** iOS slants no face by itself, so `fontStyle` would do nothing there. */
export const italicStyle = { fontFamily: 'Inter-Italic' };

/** The assistant's name is set in a serif face. */
export const assistantTitleStyle = { fontFamily: 'LibreBaskerville-Bold' };

export type FontWeightName = keyof typeof fontFamilies;

/** Only for outside components that take a family and a numeric weight as two settings. */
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
