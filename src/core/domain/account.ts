import { crashReporter } from '@/platform/crashReporter';
import { createListeners } from '@/platform/listeners';
import { endpoints } from '../endpoints';
import { type AuthTokenRecord, captchaHeaders, del, type GetOptions, get, watchSignIn, withQuery } from '../http';
import type { ChatHistoryRecord } from '../records/chatThread';
import type { UserInformation, UserProfile, UserRecord } from '../records/user';
import { confirmWrite } from '../requests';

type User = UserRecord | null | undefined;
type SetHistory = (history: ChatHistoryRecord | null) => void;

export const fullNameOf = ({ name, surName }: UserProfile) => [name, surName].filter(Boolean).join(' ');

/** From now on, crash reports name this user. */
export function identifyToCrashReporter({ information: { id, email, profile } }: UserRecord): void {
  crashReporter.setUser(id.value, email ?? undefined, fullNameOf(profile));
}

/**
 * The signed-in user's record. Returns `null` if the answer lacks the id or the profile, on which every screen relies.
 */
async function readUser(options?: GetOptions): Promise<UserRecord | null> {
  const answer = await get<{ information?: Partial<UserInformation> | null }>(endpoints.users.me, options);
  const { id, profile, ...rest } = answer?.information ?? {};
  return id?.value && profile ? { ...answer, information: { ...rest, id, profile } } : null;
}

/** The record of the user to whom these tokens belong. The tokens need not be stored yet. */
export const fetchUserOf = ({ accessToken }: Partial<AuthTokenRecord>, signal: AbortSignal) =>
  readUser({ signal, extraHeaders: { Authorization: `Bearer ${accessToken}` } });

/** The signed-in user's record; `null` if somebody has signed in or out while it loaded. */
export async function fetchUser(): Promise<UserRecord | null> {
  const isSameSignIn = watchSignIn();
  const user = await readUser();
  return isSameSignIn() ? user : null;
}

/** The address of all the user's chat threads, or of one of them. */
export const historyUrl = (user: User, threadId?: string) =>
  withQuery(endpoints.ai.history, { user_id: user?.information.id.value, thread_id: threadId });

let lastRead = 0;

/**
 * Loads the assistant's chat threads. If that fails, it returns false and the threads that were loaded before stay.
 * Only the latest load counts: an older one may still list a thread that has been deleted since.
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

const deletedThreads = createListeners<string>();

/** Calls the listener with the id of each thread that the user has deleted. */
export const onThreadDeleted = deletedThreads.add;

/**
 * Deletes a thread and loads the list again, or takes the thread out of `held` if that load fails. Rejects unless the
 * service confirms the deletion.
 */
export async function deleteHistory(
  threadId: string,
  user: User,
  setHistory: SetHistory,
  held?: ChatHistoryRecord | null,
): Promise<void> {
  const isSameSignIn = watchSignIn();
  await confirmWrite(del(historyUrl(user, threadId), undefined, { extraHeaders: await captchaHeaders() }));
  deletedThreads.emit(threadId);
  if (!isSameSignIn() || (await getHistory(user, setHistory))) return;
  if (held && isSameSignIn()) setHistory({ threads: held.threads?.filter(({ thread_id }) => thread_id !== threadId) });
}
