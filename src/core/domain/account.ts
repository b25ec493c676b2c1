import { crashReporter } from '@/platform/crashReporter';
import { endpoints } from '../endpoints';
import { type AuthTokenRecord, captchaHeaders, del, type GetOptions, get, watchSignIn, withQuery } from '../http';
import type { ChatHistoryRecord } from '../records/chatThread';
import type { UserInformation, UserProfile, UserRecord } from '../records/user';
import { confirmWrite } from '../requests';

type User = UserRecord | null | undefined;
type SetHistory = (history: ChatHistoryRecord | null) => void;

export const fullNameOf = ({ name, surName }: UserProfile) => [name, surName].filter(Boolean).join(' ');

/** Crash reports from now on say whose they are. */
export function identifyToCrashReporter({ information: { id, email, profile } }: UserRecord): void {
  crashReporter.setUser(id.value, email ?? undefined, fullNameOf(profile));
}

/** None when it lacks what every screen relies on. */
async function readUser(options?: GetOptions): Promise<UserRecord | null> {
  const answer = await get<{ information?: Partial<UserInformation> | null }>(endpoints.users.me, options);
  const { id, profile, ...rest } = answer?.information ?? {};
  return id?.value && profile ? { ...answer, information: { ...rest, id, profile } } : null;
}

/** The record of somebody who is about to sign in with this pair. */
export const fetchUserOf = ({ accessToken }: Partial<AuthTokenRecord>, signal: AbortSignal) =>
  readUser({ signal, extraHeaders: { Authorization: `Bearer ${accessToken}` } });

/** The signed-in user's record. None when it comes after its sign-in has ended. */
export async function fetchUser(): Promise<UserRecord | null> {
  const isSameSignIn = watchSignIn();
  const user = await readUser();
  return isSameSignIn() ? user : null;
}

/** Of all the user's threads, or of one. */
export const historyUrl = (user: User, threadId?: string) =>
  withQuery(endpoints.ai.history, { user_id: user?.information.id.value, thread_id: threadId });

let lastRead = 0;

/**
 * Loads the assistant's chat threads. A failure keeps those that are held, and answers false. Only the latest load counts:
 * an older one may still list a thread that has been deleted since.
 */
export async function getHistory(user: User, setHistory: SetHistory): Promise<boolean> {
  const isSameSignIn = watchSignIn();
  const read = ++lastRead;
  const history = await get<ChatHistoryRecord>(historyUrl(user), {
    silent: true,
    extraHeaders: await captchaHeaders(),
    whenEmpty: {},
  });
  if (history && read === lastRead && isSameSignIn()) setHistory(history);
  return history !== null;
}

/** Deletes a thread and reloads the others, or else takes it out of `held`. Rejects unless the service confirms it. */
export async function deleteHistory(
  threadId: string,
  user: User,
  setHistory: SetHistory,
  held?: ChatHistoryRecord | null,
): Promise<void> {
  const isSameSignIn = watchSignIn();
  await confirmWrite(del(historyUrl(user, threadId), undefined, { extraHeaders: await captchaHeaders() }));
  if (!isSameSignIn() || (await getHistory(user, setHistory))) return;
  if (held && isSameSignIn()) setHistory({ threads: held.threads?.filter(({ thread_id }) => thread_id !== threadId) });
}
