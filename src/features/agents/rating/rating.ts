import { agentName } from '@/core/domain/agents';
import type { AgentRecord } from '@/core/records/agent';
import type { ConsultancyId, ConsultancyRequestRecord } from '@/core/records/consultancy';
import { type LanguageFile, Languages, type TextKey } from '@/locales';

export const RatingStep = { Request: 0, Deal: 1, Scores: 2, Comment: 3 } as const;

export const MAX_STARS = 5;
const OVERALL_SCORE_TYPE = 10;

/** The criteria in the order of the screen. `scoreTypeId` is their code in `pointTypes`. */
export const criteria: readonly { title: TextKey; scoreTypeId: number }[] = [
  { title: 'ScoreAccesebility', scoreTypeId: 80 },
  { title: 'ScoreCommunication', scoreTypeId: 40 },
  { title: 'ScoreRegion', scoreTypeId: 30 },
  { title: 'agent_score_pricing', scoreTypeId: 20 },
  { title: 'ScoreFollowup', scoreTypeId: 50 },
  { title: 'ScoreMarketing', scoreTypeId: 60 },
  { title: 'agent_score_reporting', scoreTypeId: 70 },
];

/** One of the user's consultancy requests that went to the agent. */
export type RatedRequest = Pick<ConsultancyRequestRecord, 'id' | 'requestId' | 'createdDate' | 'completedDate'>;

export interface Rating {
  consultancyId?: ConsultancyId;
  /** Whether the agent's service has led to a sale or a rental. */
  isCustomer: boolean;
  /** The stars given, by `scoreTypeId`. */
  scores: Readonly<Record<number, number>>;
  text: string;
  /** Typed by a visitor. */
  name: string;
  surname: string;
  confirmsPolicy: boolean;
  hidesName: boolean;
}

export const blankRating: Rating = {
  isCustomer: false,
  scores: {},
  text: '',
  name: '',
  surname: '',
  confirmsPolicy: false,
  hidesName: false,
};

/** The mean of the criteria that are rated; 0 while none is. */
export function overallScore({ scores }: Rating): number {
  const given = criteria.flatMap(({ scoreTypeId }) => scores[scoreTypeId] || []);
  return given.length === 0 ? 0 : given.reduce((sum, score) => sum + score) / given.length;
}

interface Author {
  name?: string | null;
  surName?: string | null;
}

/** The author's name as it is published, such as "Selin K." */
export const bylineOf = ({ name, surName }: Author) => [name, surName && `${surName[0]}.`].filter(Boolean).join(' ');

export function commentBody(rating: Rating, agentId: string, profile: Author | undefined, fingerPrint: string | null) {
  const scores = criteria
    .map(({ scoreTypeId }) => ({ scoreTypeId, score: rating.scores[scoreTypeId] ?? 0 }))
    .sort((a, b) => a.scoreTypeId - b.scoreTypeId);

  return {
    creatorName: profile ? profile.name : rating.name,
    creatorSurname: profile ? profile.surName : rating.surname,
    creatorFingerPrint: fingerPrint,
    consultancyId: rating.consultancyId ?? null,
    userId: agentId,
    displayPersonalInfo: !rating.hidesName,
    scores: [...scores, { scoreTypeId: OVERALL_SCORE_TYPE, score: overallScore(rating) }],
    text: rating.text,
    isCustomer: rating.isCustomer,
  };
}

export type CommentBody = ReturnType<typeof commentBody>;

/**
 * The question about the agent's service. In Turkish the name comes first, and the text already ends with a question
 * mark.
 */
export function serviceQuestion(agent: AgentRecord | undefined, { locale }: LanguageFile, language: Languages): string {
  const name = agent ? agentName(agent) : '';
  return language === Languages.Tr ? `${name} ${locale.comment_modal}` : `${locale.comment_modal} ${name}?`;
}
