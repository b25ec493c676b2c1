import { endpoints } from '@/core/endpoints';
import { get, getCaptcha, post, rowsWith, withQuery } from '@/core/http';
import { consultancyIdOf } from '@/core/records/consultancy';
import { confirmWrite } from '@/core/requests';
import { announceComment } from '../detail/comments/api';
import type { CommentBody, RatedRequest } from './rating';

/** The user's or the visitor's consultancy requests that went to this agent. */
export async function fetchRequestsWith(agentId: string, fingerPrint: string | null, signal: AbortSignal) {
  const address = withQuery(endpoints.sellerLead.consultancyInfo, { agentId, fingerPrint });
  const answer = await get<{ data?: RatedRequest[] | null }>(address, { signal, whenEmpty: {} });
  return answer && rowsWith(consultancyIdOf, answer.data);
}

/** Returns false if the service refuses the comment because the user is an agent too. Throws on any other failure. */
export async function postComment(body: CommentBody, language: { code: string }): Promise<boolean> {
  try {
    await confirmWrite(post(endpoints.userComment.post, body, { language, captchaToken: await getCaptcha() }));
    announceComment();
    return true;
  } catch (error) {
    if (error instanceof Error && error.message.includes('Brokers')) return false;
    throw error;
  }
}
