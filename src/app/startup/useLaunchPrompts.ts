import { useEffect, useEffectEvent } from 'react';
import { useLanguageContext, useThemeContext, useUserContext } from '@/contexts';
import { checkAndShowReview, showUserSurvey } from '@/core/prompts';

const REVIEW_DELAY_MS = 3000;
const SURVEY_DELAY_MS = 6000;

/**
 * Offers a store review and then a survey, over whichever screen is open by then. Each prompt decides itself whether it
 * is due.
 */
export function useLaunchPrompts(isLanguageRestored: boolean): void {
  const { t, language } = useLanguageContext();
  const { theme } = useThemeContext();
  const { user } = useUserContext();

  const offerReview = useEffectEvent(() => checkAndShowReview(t, theme));
  const offerSurvey = useEffectEvent(() => showUserSurvey(language, user));

  useEffect(() => {
    if (!isLanguageRestored) return;
    const review = setTimeout(() => offerReview(), REVIEW_DELAY_MS);
    const survey = setTimeout(() => offerSurvey(), SURVEY_DELAY_MS);
    return () => {
      clearTimeout(review);
      clearTimeout(survey);
    };
  }, [isLanguageRestored]);
}
