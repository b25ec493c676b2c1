import { confirmWrite } from '@/core/requests';

export const NOT_SENT = 'The service has sent no code.';

/** The token under which a code can be checked. Rejects unless one went out. */
export async function sentCode(request: Promise<{ verificationToken?: string | null } | null>): Promise<string> {
  const { verificationToken } = await confirmWrite(request);
  if (!verificationToken) throw new Error(NOT_SENT);
  return verificationToken;
}
