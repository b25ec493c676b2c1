interface Account {
  user: string;
  email: string | null;
  givenName: string;
  familyName: string;
  /** The user backs out of the provider's dialog. */
  cancels: boolean;
  hasSignedIn: boolean;
}

const person = { givenName: 'Deniz', familyName: 'Aydın', cancels: false, hasSignedIn: false };

export const googleAccount: Account = { ...person, user: 'google-user-1', email: 'deniz.google@example.com' };

/**
 * Apple sends the name and the e-mail address only at the first sign-in. Afterwards, only the token contains the
 * address.
 */
export const appleAccount: Account = { ...person, user: 'apple-user-1', email: 'deniz.apple@example.com' };

export const fingerprint = { visitorId: 'simulated-visitor' };

/** If `token` is null, the simulated challenge expires. */
export const captcha: { token: string | null } = { token: 'simulated-captcha-token' };
