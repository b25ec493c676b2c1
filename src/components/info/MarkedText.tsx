import { Text, type TextProps } from '../primitives/Text';
import { boldSpans } from './boldSpans';

/** A text whose spans between double asterisks or bold tags are semi-bold. */
export function MarkedText({ children, size, color, ...props }: TextProps & { children: string }) {
  const spans = boldSpans(children).map(({ text, isBold }, index) =>
    isBold ? (
      <Text key={index} weight="semiBold" size={size} color={color}>
        {text}
      </Text>
    ) : (
      text
    ),
  );

  return (
    <Text size={size} color={color} {...props}>
      {spans}
    </Text>
  );
}
