/** One language's texts of the public profile. */
export interface AboutDetail {
  /** A `Languages` value. */
  language: number;
  /** HTML. */
  about?: string | null;
  slogan?: string | null;
  messagingNumber?: string | null;
}

export interface UserProfile {
  name?: string | null;
  surName?: string | null;
  avatarUrl?: string | null;
  logoUrl?: string | null;
  officeName?: string | null;
  /** `Languages` values. */
  SpokenLanguages?: number[] | null;
  aboutDetails?: AboutDetail[] | null;
  /** The professional profile is listed publicly. */
  shareProfile?: boolean;
  /** 10 individual investor, 30 broker or consultant, 50 industry, 60 official. */
  userType?: number | null;
  lastModifiedDate?: string | null;
  registrationDate?: string | null;
  lastLoginDate?: string | null;
  language?: unknown;
  recordHolderId?: unknown;
  useDarkMode?: unknown;
}

/** Fields typed `unknown` are never read: they are only sent back as they came. */
export interface UserInformation {
  id: { value: string };
  /** Empty when a phone sign-in has no e-mail linked. */
  email?: string | null;
  emailConfirmed?: boolean;
  phoneNumber?: string | null;
  role?: number | null;
  roleName?: string | null;
  /** A `Languages` value. */
  language?: number | null;
  /** A `Currencies` value. */
  currency?: number | null;
  countryId?: number | null;
  countryName?: string | null;
  cityId?: number | null;
  cityName?: string | null;
  /** Consent codes. */
  permissions?: number[] | null;
  twoFactorEnabled?: boolean;
  /** Exactly `null` while the professional is available for requests. */
  notAvailableDate?: string | null;
  sharePhone?: boolean;
  allowComment?: boolean;
  allowDurations?: boolean;
  showTransactionCounts?: boolean;
  recommendedFieldsToFill?: { hasPassword: boolean; isEmailFilled: boolean; isPhoneNumberFilled: boolean } | null;
  registrationDate?: string | null;
  loginControlType?: unknown;
  isBlocked?: unknown;
  blackList?: unknown;
  company?: unknown;
  googleClickId?: unknown;
  profile: UserProfile;
}

/** The answer of `users.me`. If it lacks the id or the profile, `fetchUser` treats it as a failure. */
export interface UserRecord {
  information: UserInformation;
}
