import { deleteHistory } from '@/core/domain/account';
import { createListeners } from '@/platform/listeners';

const deleted = createListeners<string>();

/** Calls the listener with the id of each thread that the user has deleted. */
export const onThreadDeleted = deleted.add;

/** Deletes a thread as `deleteHistory` does, and closes it if it is open in the chat. */
export async function deleteThread(...thread: Parameters<typeof deleteHistory>): Promise<void> {
  await deleteHistory(...thread);
  deleted.emit(thread[0]);
}
