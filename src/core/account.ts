import { crashReporter } from '@/platform/crashReporter';
import { endpoints } from './endpoints';
import { captchaHeaders, del, get, getStoredTokens, withQuery } from './http';
import type { ChatHistoryRecord } from './records/chatThread';
import type { UserProfile, UserRecord } from './records/user';
import { confirmWrite } from './requests';

type User = UserRecord | null | undefined;
type SetHistory = (history: ChatHistoryRecord | null) => void;

/** An answer that arrives after a sign-out must not bring that user's data back. */
const isStillSignedIn = async () => (await getStoredTokens()) !== null;

export const fullNameOf = ({ name, surName }: UserProfile) => [name, surName].filter(Boolean).join(' ');

/** Crash reports from now on say whose they are. */
export function identifyToCrashReporter({ information: { id, email, profile } }: UserRecord): void {
  crashReporter.setUser(id.value, email ?? undefined, fullNameOf(profile));
}

/** Reloads the user record after a change. When that fails, the old record stays. */
export async function updateUser(setUser: (user: UserRecord) => void): Promise<void> {
  try {
    const user = await get<UserRecord>(endpoints.users.me);
    if (user?.information && (await isStillSignedIn())) setUser(user);
  } catch (error) {
    console.error('Failed to update user:', error);
  }
}

/** Of all the user's threads, or of one. */
export const historyUrl = (user: User, threadId?: string) =>
  withQuery(endpoints.ai.history, { user_id: user?.information.id.value, thread_id: threadId });

/** Loads the assistant's chat threads. A failure clears them. */
export async function getHistory(user: User, setHistory: SetHistory): Promise<void> {
  const history = await get<ChatHistoryRecord>(historyUrl(user), {
    silent: true,
    extraHeaders: await captchaHeaders(),
  });
  setHistory(history && (await isStillSignedIn()) ? history : null);
}

/** Deletes a thread and reloads the others. Rejects unless the service confirms it. */
export async function deleteHistory(threadId: string, user: User, setHistory: SetHistory): Promise<void> {
  await confirmWrite(del(historyUrl(user, threadId), undefined, { extraHeaders: await captchaHeaders() }));
  await getHistory(user, setHistory);
}
