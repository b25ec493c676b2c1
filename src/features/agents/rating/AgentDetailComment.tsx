import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ModalHeader, ReadFailure, sharedStyles } from '@/components';
import { useLanguageContext, useThemeContext } from '@/contexts';
import { goBack } from '@/core/navigation';
import { CommentStep } from './CommentStep';
import { QuestionStep, RequestStep } from './OpeningSteps';
import { RatingStep, serviceQuestion } from './rating';
import { ScoresStep } from './ScoresStep';
import { type RatingWizard, useRatingWizard } from './useRatingWizard';

/** Lets the user rate an agent and add a comment. The rating is linked to a consultancy request, if there is one. */
export function AgentDetailComment() {
  const { colors } = useThemeContext();
  const { t } = useLanguageContext();
  const wizard = useRatingWizard();

  return (
    <View testID="rating-wizard" style={[sharedStyles.flex1, { backgroundColor: colors.background }]}>
      <ModalHeader showClose title={t.locale.agent_send_comment} onClose={goBack} />
      {wizard.lookUp.hasFailed && <ReadFailure isCompact onRetry={wizard.lookUp.reload} style={styles.failure} />}
      {wizard.lookUp.isLoading ? (
        <ActivityIndicator color={colors.textLight} style={styles.spinner} />
      ) : (
        // The key makes each step start scrolled to the top.
        <Step key={wizard.step} wizard={wizard} />
      )}
    </View>
  );
}

function Step({ wizard }: { wizard: RatingWizard }) {
  const { t, language } = useLanguageContext();

  switch (wizard.step) {
    case RatingStep.Comment:
      return <CommentStep wizard={wizard} />;
    case RatingStep.Scores:
      return <ScoresStep wizard={wizard} />;
    case RatingStep.Deal:
      return <QuestionStep question={t.locale.agent_iscustomer} onAnswer={wizard.answerDeal} />;
    default:
      return wizard.lookUp.data?.length ? (
        <RequestStep requests={wizard.lookUp.data} onChoose={wizard.chooseRequest} />
      ) : (
        <QuestionStep
          question={serviceQuestion(wizard.agent, t, language.value)}
          onAnswer={(hasTried) => (hasTried ? wizard.setStep(RatingStep.Deal) : wizard.decline())}
        />
      );
  }
}

const styles = StyleSheet.create({ spinner: { height: '50%' }, failure: { marginHorizontal: 20 } });
