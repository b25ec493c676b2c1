import { simulator } from '../simulator';
import type { Survey } from './interface';

export const survey: Survey = {
  show: async ({ language, productName, user }) => simulator.perform('survey.show', { language, productName, user }),
};
