import type { Survey } from './interfaces/survey';
import { simulator } from './simulator';

export const survey: Survey = {
  show: async ({ language, productName, user }) => simulator.perform('survey.show', { language, productName, user }),
};
