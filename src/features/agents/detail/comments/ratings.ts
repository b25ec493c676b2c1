import { pointTypes } from '@/core/options';
import type { AgentCommentPage, AgentCommentRecord } from '@/core/records/agent';
import type { LanguageFile } from '@/locales';

const OVERALL = 10;
const AWAITING_APPROVAL = 10;

export const isAwaitingApproval = ({ isMyComment, status }: AgentCommentRecord) =>
  !!isMyComment && status === AWAITING_APPROVAL;

/** The criteria that a comment rates. The first entry is left out: it is the overall score, which the stars show. */
export function ratedCriteria(t: LanguageFile, { scores }: AgentCommentRecord) {
  const names = pointTypes(t);
  return (scores ?? []).slice(1).flatMap(({ scoreType, score }) => {
    const text = names.find(({ type }) => type === scoreType)?.text;
    return scoreType !== OVERALL && score && text ? [{ scoreType, score, text }] : [];
  });
}

/** How many comments gave each number of stars, from five down. Numbers that no comment gave are left out. */
export function starCounts(stat: AgentCommentPage['scoreStat']): { stars: number; count: number }[] {
  return [stat?.countFive, stat?.countFour, stat?.countThree, stat?.countTwo, stat?.countOne].flatMap((count, index) =>
    count ? [{ stars: 5 - index, count }] : [],
  );
}
