import { StyleSheet, View } from 'react-native';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { Icon } from '../../icons/Icon';
import { Text } from '../../primitives/Text';

export interface StarRatingProps {
  /** The score. The stars show it rounded, and the text shows it exactly as passed. */
  rate: number | string;
  maxRate?: number;
  size?: number;
  color?: string;
  emptyColor?: string;
  /** Shows the score and the comment count to the right of the stars. */
  showText?: boolean;
  textColor?: string;
  textSize?: number;
  commentCount?: number;
  /** Shows the comment count as "12 Comment(s)". Otherwise it is shown as "(12)". */
  commentLabel?: boolean;
  commentTextSize?: number;
  commentOnPress?: () => void;
}

export function StarRating({
  rate,
  maxRate = 5,
  size = 12,
  color,
  emptyColor,
  showText = false,
  textColor,
  textSize,
  commentCount,
  commentLabel = false,
  commentTextSize,
  commentOnPress,
}: StarRatingProps) {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const filled = Math.max(0, Math.round(Number(rate)) || 0);
  const length = Math.max(filled, maxRate);
  const score = { size: textSize ?? size + 2, color: textColor };

  return (
    <View style={styles.row}>
      <View accessible role="img" aria-label={`${rate}/${length}`} style={styles.row}>
        {Array.from({ length }, (_, index) => index + 1).map((star) => (
          <Icon
            key={star}
            name="full-star"
            size={size}
            color={star <= filled ? color : (emptyColor ?? colors.tavorinRedDisabled)}
          />
        ))}
      </View>
      {showText && (
        <Text aria-hidden weight="semiBold" {...score}>
          {rate}
          <Text weight="light" {...score}>{`/${length}`}</Text>
        </Text>
      )}
      {showText && !!commentCount && (
        <Text
          role={commentOnPress && 'link'}
          onPress={commentOnPress}
          size={commentTextSize ?? size + 1}
          weight={commentLabel ? 'regular' : 'light'}
          color={textColor}
          style={commentOnPress && styles.link}
        >
          {commentLabel ? `${commentCount} ${t.locale.Yorum}` : `(${commentCount})`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  link: { textDecorationLine: 'underline' },
});
