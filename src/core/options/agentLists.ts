import type { LanguageFile } from '@/locales';
import type { SelectOption } from './selectOption';

/** The criteria that a professional is rated by. A score names its criterion in `scoreType`. */
export const pointTypes = ({ locale }: LanguageFile): { type: number; text: string }[] => [
  { type: 10, text: locale.ScoreQuality },
  { type: 20, text: locale.ScorePricing },
  { type: 30, text: locale.ScoreRegion },
  { type: 40, text: locale.ScoreCommunication },
  { type: 50, text: locale.ScoreFollowup },
  { type: 60, text: locale.ScoreMarketing },
  { type: 70, text: locale.ScoreReporting },
  { type: 80, text: locale.ScoreAccesebility },
];

export type AgentDetailTab = 'map' | 'aboutMe' | 'comment' | 'certificates';

/** The tabs of a professional's page. `AgentPage` decides by the value what to show. */
export const AgentDetailTabList = ({ locale }: LanguageFile): SelectOption<AgentDetailTab>[] => [
  { label: locale.work_area, value: 'map' },
  { label: locale.agent_about, value: 'aboutMe' },
  { label: locale.agent_comments, value: 'comment' },
  { label: locale.agent_certs, value: 'certificates' },
];
