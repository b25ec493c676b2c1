import { StyleSheet, View } from 'react-native';
import { Divider, Icon, sharedStyles, Text, TouchableOpacity } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { RatingPage } from './RatingPage';
import { criteria, MAX_STARS, overallScore, RatingStep } from './rating';
import type { RatingWizard } from './useRatingWizard';

const STARS = Array.from({ length: MAX_STARS }, (_, index) => index + 1);

export function ScoresStep({ wizard: { rating, change, setStep } }: { wizard: RatingWizard }) {
  const { t } = useLanguageContext();

  return (
    <RatingPage
      title={t.locale.agent_comment_point}
      buttons={[
        { children: t.locale.agent_back, disabled: true },
        {
          children: t.locale.agent_forward,
          disabled: overallScore(rating) === 0,
          onPress: () => setStep(RatingStep.Comment),
        },
      ]}
    >
      <Divider />
      {criteria.map(({ title, scoreTypeId }) => (
        <StarPoint
          key={scoreTypeId}
          title={t.locale[title]}
          score={rating.scores[scoreTypeId] ?? 0}
          setScore={(score) => change({ scores: { ...rating.scores, [scoreTypeId]: score } })}
        />
      ))}
    </RatingPage>
  );
}

function StarPoint({ title, score, setScore }: { title: string; score: number; setScore: (score: number) => void }) {
  const { colors } = useThemeContext();

  return (
    <View role="radiogroup" aria-label={title} style={styles.row}>
      <Text weight="semiBold" style={sharedStyles.flex1}>
        {title}
      </Text>
      {STARS.map((star) => (
        <TouchableOpacity
          key={star}
          role="radio"
          aria-label={`${star}/${MAX_STARS}`}
          aria-checked={star === score}
          onPress={() => setScore(star)}
          style={styles.star}
        >
          <Icon name="full-star" size={20} color={star <= score ? colors.tavorinBlue : colors.tavorinBlueDisabled} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  star: { paddingVertical: 10, paddingHorizontal: 5 },
});
