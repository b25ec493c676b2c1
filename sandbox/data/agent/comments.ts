import { avatarUrl } from '../../media/pictureUrls';
import { defineStore } from '../../server';
import type { Ground } from '../../server/call';
import { seeded } from '../random';
import { sampleAccounts } from '../sampleAccounts';
import { daysAgo } from '../time';
import { type Agent, drawPerson, localsOf } from './draw';

export const CommentStatus = { AwaitingApproval: 10, Published: 20 } as const;
export const OVERALL_SCORE = 10;
const CRITERIA = [20, 30, 40, 50, 60, 70, 80];

export interface AgentComment {
  id: number;
  /** The account that wrote it; none for a visitor. */
  authorId?: string;
  name: string;
  surName: string;
  avatarUrl: string | null;
  /** `null` once its author has deleted the comment but left the rating. */
  text: string | null;
  date: string;
  /** The overall score first. */
  scores: { scoreType: number; score: number }[];
  status: number;
  /** By people who have no account here. */
  otherLikes: number;
  likedBy: string[];
  consultancyId?: number;
}

/** By agent. An agent's are drawn when they are first asked for. */
export const commentsStore = defineStore(() => ({ byAgent: new Map<string, AgentComment[]>(), lastId: 0 }));

const mean = (scores: number[]) =>
  Math.round((scores.reduce((sum, score) => sum + score, 0) / (scores.length || 1)) * 10) / 10;

export const overallScoreOf = ({ scores }: AgentComment) => scores[0]?.score ?? 0;

/** Published comments by the people of the agent's home. */
export function drawComments({ state, settings }: Ground, agent: Agent, count: number): AgentComment[] {
  const home = agent.regions[0]?.district;
  if (!home) return [];
  const people = localsOf(home);
  const random = seeded('comments', agent.id);

  return Array.from({ length: count }, (_, index) => {
    const { sitter, name, surName } = drawPerson(people, random);
    const mood = random.pick([5, 5, 5, 5, 5, 4, 4, 3]);
    const scores = CRITERIA.map((scoreType) => ({ scoreType, score: mood - (random.chance(0.25) ? 1 : 0) }));
    return {
      id: ++state(commentsStore).lastId,
      name,
      surName,
      avatarUrl: random.chance(0.6) ? avatarUrl(settings, sitter, `${agent.id}-${index}`) : null,
      text: random.pick(mood > 3 ? people.praise : people.complaints),
      date: daysAgo(random.between(2, 700)),
      scores: [{ scoreType: OVERALL_SCORE, score: mean(scores.map(({ score }) => score)) }, ...scores],
      status: CommentStatus.Published,
      otherLikes: random.integer(0, 9),
      likedBy: [],
    };
  });
}

function sampleComments(ground: Ground, agent: Agent): AgentComment[] {
  if (agent.id !== sampleAccounts.agent.id) {
    const random = seeded('comment count', agent.id);
    return drawComments(ground, agent, agent.hasRocket || random.chance(0.75) ? random.integer(1, 16) : 0);
  }
  // One of the sample agent's is by a sample account, which can therefore delete it.
  const { id: authorId, name, surName } = sampleAccounts.turkish;
  return drawComments(ground, agent, 14).map((comment, index) =>
    index === 0 ? { ...comment, authorId, name, surName, avatarUrl: null, date: daysAgo(1) } : comment,
  );
}

/** The agent's own list, to read or to change. */
export function commentsOf(ground: Ground, agent: Agent): AgentComment[] {
  const { byAgent } = ground.state(commentsStore);
  const comments = byAgent.get(agent.id) ?? sampleComments(ground, agent);
  byAgent.set(agent.id, comments);
  return comments;
}

export function ratingOf(ground: Ground, agent: Agent) {
  const published = commentsOf(ground, agent).filter(({ status }) => status === CommentStatus.Published);
  return {
    UserScore: mean(published.map(overallScoreOf)),
    UserCommentCount: published.filter(({ text }) => text !== null).length,
  };
}
