import { useLanguageContext, useThemeContext } from '@/contexts';
import { Text, type TextProps } from '../../primitives/Text';

export const REQUIRED_MARK = '✲';
const MULTIPLE_MARK = '⊞';

export interface FieldLabelProps extends Pick<TextProps, 'numberOfLines' | 'style'> {
  isRequired?: boolean;
  isMultiple?: boolean;
  children?: string;
}

/** The label above a form control, with small notes if the control is required or allows several choices. */
export function FieldLabel({ isRequired, isMultiple, children, ...props }: FieldLabelProps) {
  const { t } = useLanguageContext();

  return (
    <Text type="label" {...props}>
      {children}
      {isRequired && <FieldNote>{`  ${REQUIRED_MARK} ${t.locale.required}`}</FieldNote>}
      {isMultiple && <FieldNote>{`  ${MULTIPLE_MARK} ${t.locale.multi_select}`}</FieldNote>}
    </Text>
  );
}

export function FieldNote({ children }: { children: string }) {
  const { colors } = useThemeContext();

  return (
    <Text size={9} color={colors.textDark}>
      {children}
    </Text>
  );
}
