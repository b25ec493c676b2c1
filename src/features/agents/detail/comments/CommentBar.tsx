/*
 * Draws a score out of five as a bar whose filled part is the score's share of the full width: a
 * score of 4 in a width of 100 fills 80. The number behind it is the score as passed in, while the
 * word before it comes from the rounded score.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';

const words = ['agent_worst', 'agent_bad', 'agent_mid', 'agent_good', 'agent_best'] as const;

interface CommentBarProps {
  /** From 0 to 5. */
  userScore: number;
  /** Shows the rating as a word before the bar, instead of as a number after it. */
  isStatus?: boolean;
  width: number;
  height: number;
}

export function CommentBar({ userScore, isStatus = false, width, height }: CommentBarProps) {
  const { t } = useLanguageContext();
  const { colors } = useThemeContext();
  // A score of 4.4 rounds to 4 and takes index 3, `agent_good`. Below 0.5 the index is -1, so
  // there is no word and its space stays empty.
  const word = words[Math.round(userScore) - 1];
  const rounded = { height, borderRadius: height / 2 };

  return (
    <View style={styles.row}>
      {isStatus && (
        <Text size={14} style={styles.word}>
          {word && t.locale[word]}
        </Text>
      )}
      <View style={[styles.ground, rounded, { width, backgroundColor: colors.backgroundDark }]}>
        <View style={[rounded, { width: (width * userScore) / 5, backgroundColor: colors.text }]} />
      </View>
      {!isStatus && (
        <Text size={14} weight="semiBold">
          {userScore}
          <Text size={14} weight="light">
            /5
          </Text>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  word: { minWidth: 78 },
  ground: { overflow: 'hidden' },
});
