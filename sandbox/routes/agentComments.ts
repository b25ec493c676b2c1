/*
 * Lists, adds, likes and deletes comments on agents, working on the comments held in the call's
 * state. Listing and posting name an agent, whereas liking and deleting name only a comment and
 * need a signed-in user. A new comment awaits approval, and until then the list shows it to its
 * signed-in author alone.
 */
import type { AgentCommentPage, AgentCommentRecord } from '@/core/records/agent';
import { OVERALL_SCORE, overallScoreOf } from '../data/agent/comments';
import { type AgentComment, agentById, CommentStatus, commentsOf, commentsStore } from '../data/agents';
import { serverTime } from '../data/time';
import { type Call, del, post, refuse } from '../server';

const BROKER = 30;

/**
 * Adds a bare count to the users known by id: 4 other likes and two ids make 6. The like route
 * changes only the ids.
 */
const likesOf = ({ otherLikes, likedBy }: AgentComment) => otherLikes + likedBy.length;

/** By `orderBy`. */
const measures: Record<number, (comment: AgentComment) => number> = {
  10: ({ date }) => Date.parse(date),
  20: overallScoreOf,
  50: likesOf,
};

function commentsOfAsked(call: Call): AgentComment[] {
  return commentsOf(call, agentById(call, call.body.text('userId')) ?? refuse(404, 'There is no such agent.'));
}

/** With the list that holds it. */
function askedComment({ state, body }: Call) {
  // The body names no agent, so the lists of all agents are searched. This needs ids that are
  // unique across agents, which is why new ones come from one shared counter.
  const id = body.number('commentId');
  for (const comments of state(commentsStore).byAgent.values()) {
    const comment = comments.find((candidate) => candidate.id === id);
    if (comment) return { comment, comments };
  }
  return refuse(404, 'There is no such comment.');
}

function listComments(call: Call): AgentCommentPage {
  const { body } = call;
  const readerId = call.optionalUser()?.id;
  const [page, size] = [body.require('language').number('activePageNumber'), body.number('itemSize')];
  const measure = measures[body.number('orderBy')] ?? refuse(400, 'There is no such order.');
  // 1 sorts upwards, and every other number downwards.
  const direction = body.number('sortBy') === 1 ? 1 : -1;

  // A comment posted without signing in has no authorId. Without the first test, undefined would
  // equal undefined and each visitor would own it.
  const isMine = ({ authorId }: AgentComment) => readerId !== undefined && authorId === readerId;
  // A null text marks a comment whose author deleted the words but kept the scores; it drops out
  // of both the list and the star counts.
  const written = commentsOfAsked(call).filter(({ text }) => text !== null);
  const published = written.filter(({ status }) => status === CommentStatus.Published);
  const shown = written
    .filter((comment) => comment.status === CommentStatus.Published || isMine(comment))
    .sort((a, b) => direction * (measure(a) - measure(b)));
  // Rounds to the nearest star, so 4.5 counts as five and 4.4 as four. Only published comments
  // count here, while totalCount includes the reader's own waiting ones.
  const countOf = (stars: number) =>
    published.filter((comment) => Math.round(overallScoreOf(comment)) === stars).length;

  const recordOf = (comment: AgentComment): AgentCommentRecord => ({
    commentId: comment.id,
    commentText: comment.text,
    createDate: comment.date,
    creatorName: comment.name,
    creatorSurname: comment.surName,
    creatorAvatarURL: comment.avatarUrl,
    score: overallScoreOf(comment),
    scores: comment.scores,
    likeCount: likesOf(comment),
    isMyLike: comment.likedBy.some((id) => id === readerId),
    isMyComment: isMine(comment),
    status: comment.status,
  });

  // Pages count from 1: page 2 of size 10 takes the indexes 10 to 19, and a page past the end is
  // empty.
  return {
    results: shown.slice((page - 1) * size, page * size).map(recordOf),
    totalCount: shown.length,
    scoreStat: {
      countFive: countOf(5),
      countFour: countOf(4),
      countThree: countOf(3),
      countTwo: countOf(2),
      countOne: countOf(1),
    },
  };
}

function postComment(call: Call) {
  const { body, state } = call;
  call.requireCaptcha();
  const author = call.optionalUser();
  if (author?.information.profile.userType === BROKER) refuse(400, 'Brokers can not comment.');
  const isNamed = body.require('isCustomer').flag('displayPersonalInfo');
  // Without consent only the first letter stays, followed by three asterisks; an empty name
  // becomes the asterisks alone.
  const written = (name: string) => (isNamed ? name : `${name.charAt(0)}***`);
  // Scores are rounded to a tenth, so 4.26 becomes 4.3. Sorting by type puts the lowest type
  // first, where the next check expects the overall score; an empty list fails that check too.
  const scores = body
    .records('scores')
    .map((entry) => ({ scoreType: entry.number('scoreTypeId'), score: Math.round(entry.number('score') * 10) / 10 }))
    .sort((a, b) => a.scoreType - b.scoreType);
  if (scores[0]?.scoreType !== OVERALL_SCORE) refuse(400, 'The overall score is missing.');

  const comments = commentsOfAsked(call);
  // The agent is looked up before the counter moves, so an unknown one uses up no id.
  const id = ++state(commentsStore).lastId;
  comments.push({
    id,
    authorId: author?.id,
    name: written(body.optionalText('creatorName') ?? ''),
    surName: written(body.optionalText('creatorSurname') ?? ''),
    avatarUrl: (isNamed && author?.information.profile.avatarUrl) || null,
    text: body.optionalText('text') ?? '',
    date: serverTime(),
    scores,
    status: CommentStatus.AwaitingApproval,
    otherLikes: 0,
    likedBy: [],
    consultancyId: body.optionalNumber('consultancyId'),
  });
  return { result: true, commentId: id };
}

export const agentCommentRoutes = [
  post('apiV3Url', '/usercomments/list', listComments),

  post('apiV3Url', '/usercomments/post', postComment),

  post('apiV3Url', '/usercomments/like', (call) => {
    const { id } = call.user();
    const { comment } = askedComment(call);
    const wasLiked = comment.likedBy.includes(id);
    // The same call likes and unlikes: a second one removes the id that the first added, so a user
    // counts once at most.
    comment.likedBy = wasLiked ? comment.likedBy.filter((other) => other !== id) : [...comment.likedBy, id];
    return { result: true, message: wasLiked ? 'Unlike' : 'Like' };
  }),

  del('apiV3Url', '/usercomments/delete', (call) => {
    const { id } = call.user();
    const { comment, comments } = askedComment(call);
    if (comment.authorId !== id) refuse(403, 'This is not your comment.');
    // With deleteScore the whole comment leaves its agent's list, which is why askedComment also
    // returns that list.
    if (call.body.flag('deleteScore')) comments.splice(comments.indexOf(comment), 1);
    else comment.text = null;
    return { result: true };
  }),
];
