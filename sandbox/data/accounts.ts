import { randomBytes } from 'node:crypto';
import type { UserInformation } from '@/core/records/user';
import { avatarUrl, logoUrl } from '../media/pictureUrls';
import { defineStore, type ReadState } from '../server/store';
import { profileTexts } from './agent/wording';
import { type SampleAccount, sampleAccounts } from './sampleAccounts';
import { DAY, daysAgo, HOUR, serverTime } from './time';

/** The service may leave these out of an answer, but an account has them. */
export type AccountInformation = UserInformation & {
  email: string;
  role: number;
  profile: { name: string; surName: string };
};

export interface Account {
  id: string;
  /** `undefined` for an account that signs in by phone, Google or Apple only. */
  password: string | undefined;
  /** Answered by `users.me`; routes change it in place. */
  information: AccountInformation;
}

export interface TokenPair {
  accessToken: string;
  accessTokenExpiration: string;
  refreshToken: string;
  refreshTokenExpiration: string;
}

/** In milliseconds from now; a negative one gives a token that has already expired. */
export interface TokenLifetimes {
  access?: number;
  refresh?: number;
}

type AccountDetails = Omit<SampleAccount, 'password'> & { password?: string };

export function createAccount(
  { id, email, password, phone, name, surName }: AccountDetails,
  information: Partial<Omit<AccountInformation, 'profile'>> = {},
  profile: Partial<AccountInformation['profile']> = {},
): Account {
  const language = information.language ?? 2;
  const registrationDate = information.registrationDate ?? daysAgo(400);
  return {
    id,
    password,
    information: {
      id: { value: id },
      email,
      emailConfirmed: email !== '',
      phoneNumber: phone,
      role: 10,
      roleName: 'User',
      language,
      currency: 1,
      countryId: 1,
      countryName: 'Türkiye',
      cityId: 34,
      cityName: 'İstanbul',
      permissions: [30, 40, 50, 60, 110, 120, 130, 140],
      twoFactorEnabled: false,
      notAvailableDate: null,
      sharePhone: true,
      allowComment: true,
      allowDurations: true,
      showTransactionCounts: true,
      registrationDate,
      loginControlType: 0,
      isBlocked: false,
      blackList: false,
      company: null,
      googleClickId: null,
      ...information,
      profile: {
        name,
        surName,
        avatarUrl: null,
        logoUrl: null,
        officeName: null,
        SpokenLanguages: [],
        aboutDetails: [],
        shareProfile: false,
        userType: 10,
        registrationDate,
        lastModifiedDate: registrationDate,
        lastLoginDate: daysAgo(0),
        language,
        recordHolderId: null,
        useDarkMode: false,
        ...profile,
      },
    },
  };
}

export const accountsStore = defineStore((_, settings): Account[] => [
  createAccount(sampleAccounts.owner),
  createAccount(
    sampleAccounts.agent,
    {},
    {
      userType: 30,
      shareProfile: true,
      officeName: 'Moda Gayrimenkul',
      avatarUrl: avatarUrl(settings, 'woman', sampleAccounts.agent.id),
      logoUrl: logoUrl(settings, 'Moda Gayrimenkul'),
      SpokenLanguages: [1, 2],
      aboutDetails: profileTexts('Kadıköy', 12),
    },
  ),
  createAccount(sampleAccounts.admin, { role: 50, roleName: 'Admin' }, { userType: 50 }),
  createAccount(sampleAccounts.turkish, { language: 1 }),
]);

/** Every pair handed out. Emptying the list revokes them all. */
export const tokensStore = defineStore((): (TokenPair & { accountId: string })[] => []);

export function findAccount(state: ReadState, id: string): Account | undefined {
  return state(accountsStore).find((account) => account.id === id.toLowerCase());
}

export function issueTokens(state: ReadState, accountId: string, lifetimes: TokenLifetimes = {}): TokenPair {
  const { access = HOUR, refresh = 30 * DAY } = lifetimes;
  const pair = {
    accessToken: randomBytes(24).toString('base64url'),
    accessTokenExpiration: serverTime(Date.now() + access),
    refreshToken: randomBytes(24).toString('base64url'),
    refreshTokenExpiration: serverTime(Date.now() + refresh),
  };
  state(tokensStore).push({ ...pair, accountId });
  return pair;
}

export function isAlive(expiration: string): boolean {
  return expiration > serverTime();
}

export function accountOfAccessToken(state: ReadState, token: string): Account | undefined {
  const pair = state(tokensStore).find(({ accessToken }) => accessToken === token);
  return pair && isAlive(pair.accessTokenExpiration) ? findAccount(state, pair.accountId) : undefined;
}
