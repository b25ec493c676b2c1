import { endpoints } from '@/core/endpoints';
import { put } from '@/core/http';
import { confirmWrite } from '@/core/requests';
import type { AccountCompletionRequest } from './accountCompletion';

/** Rejects unless the service confirms the change. The service reports some refusals inside a successful answer. */
export async function saveCompletedAccount(request: AccountCompletionRequest): Promise<void> {
  const { error } = await confirmWrite(put<{ error?: unknown }>(endpoints.users.main, request));
  if (error) throw new Error('The service refused the completed account.', { cause: error });
}
