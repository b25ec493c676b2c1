import { useState } from 'react';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { showMessage } from '@/core/messages';
import { goBack, useCloseScreen, useScreenParams } from '@/core/navigation';
import { consultancyIdOf } from '@/core/records/consultancy';
import { useRequest, useWrite } from '@/core/requests';
import { dialogs } from '@/platform/dialogs';
import { fetchRequestsWith, postComment } from './api';
import { blankRating, commentBody, type RatedRequest, type Rating, RatingStep } from './rating';

export type RatingWizard = ReturnType<typeof useRatingWizard>;

export function useRatingWizard() {
  const { theme } = useThemeContext();
  const { t, language } = useLanguageContext();
  const { user, fingerPrint } = useUserContext();
  const params = useScreenParams('AgentDetailComment');
  const agent = params.agent?.Results?.[0];
  const [step, setStep] = useState<number>(params.step ?? RatingStep.Request);
  const [rating, setRating] = useState<Rating>({ ...blankRating, consultancyId: params.id });
  const sending = useWrite();
  const closeScreen = useCloseScreen();
  const change = (changes: Partial<Rating>) => setRating((held) => ({ ...held, ...changes }));

  /** The service already knows how a completed request ended, so the wizard skips the question about the deal. */
  function chooseRequest(request: RatedRequest) {
    change({ consultancyId: consultancyIdOf(request) });
    setStep(request.completedDate ? RatingStep.Scores : RatingStep.Deal);
  }

  const lookUp = useRequest(async (signal) => (agent ? fetchRequestsWith(agent.Id, fingerPrint, signal) : []), {
    // The user can go on even if the list of requests could not be loaded. The later steps do not try to load it again,
    // because `onSuccess` could then send the user to another step.
    enabled: step === RatingStep.Request,
    onSuccess([only, ...others]) {
      if (only && others.length === 0) chooseRequest(only);
    },
  });

  function decline() {
    dialogs.alert(t.locale.agent_nowork_head, t.locale.agent_nowork, [{ text: t.locale.ok }], {
      userInterfaceStyle: theme,
    });
    goBack();
  }

  function answerDeal(isCustomer: boolean) {
    change({ isCustomer });
    setStep(RatingStep.Scores);
  }

  async function send() {
    if (!agent) return console.error('Agent ID not found in route params during done operation');
    const body = commentBody(rating, agent.Id, user?.information.profile, fingerPrint);
    const outcome = await sending.run(() => postComment(body, language), {
      logLine: 'Error posting agent comment:',
      failureMessage: t.locale.error,
      onDone: (isTaken) => isTaken && closeScreen(),
    });
    if (outcome?.isDone && !outcome.answer) showMessage({ message: t.locale.brokers_can_not_comment, type: 'danger' });
  }

  return {
    agent,
    lookUp,
    step,
    setStep,
    rating,
    change,
    chooseRequest,
    decline,
    answerDeal,
    isSending: sending.isBusy,
    send,
  };
}
