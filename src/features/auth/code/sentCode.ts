import { confirmWrite } from '@/core/requests';

export const NOT_SENT = 'The service has sent no code.';

/** Returns the token with which the sent code can be checked. Rejects if no code was sent. */
export async function sentCode(request: Promise<{ verificationToken?: string | null } | null>): Promise<string> {
  const { verificationToken } = await confirmWrite(request);
  if (!verificationToken) throw new Error(NOT_SENT);
  return verificationToken;
}
