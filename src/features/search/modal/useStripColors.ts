import { useSearchContext, useThemeContext } from '@/contexts';

/** The colours at the top of the search window. They match the bar that opened it: red in a header, plain in a form. */
export function useStripColors() {
  const { colors } = useThemeContext();
  const { isInternal } = useSearchContext().origin;

  return isInternal
    ? { background: colors.header, text: colors.text, line: colors.tavorinBlue }
    : { background: colors.headerRed, text: colors.headerRedText, line: colors.headerRedText };
}
