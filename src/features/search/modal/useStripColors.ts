import { useSearchContext, useThemeContext } from '@/contexts';

/** The top of the modal continues the bar that opened it: red for a header, plain for a form. */
export function useStripColors() {
  const { colors } = useThemeContext();
  const { isInternal } = useSearchContext().origin;

  return isInternal
    ? { background: colors.header, text: colors.text, line: colors.tavorinBlue }
    : { background: colors.headerRed, text: colors.headerRedText, line: colors.headerRedText };
}
