import { type AuthTokenRecord, decodeText, withQuery } from '@/core/http';
import type { UserRecord } from '@/core/records/user';
import { settings } from '@/core/settings';
import type { Theme } from '@/core/theme/palette';

export interface PageAddress {
  uri: string;
  hasTokens: boolean;
}

function parse(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

/** Compares scheme, host and port with the site's. An address without a host (origin "null") never matches. */
function isOnSite({ origin }: URL): boolean {
  return (
    origin !== 'null' &&
    [settings.websiteUrl, settings.productionWebsiteUrl].some((site) => parse(site)?.origin === origin)
  );
}

/** The names of the address parameters that pass the tokens to the site's pages and the support page. */
const TOKEN_PARAMETER = /^((at|rt)(_exp)?|(access|refresh)Token(Expiration)?)$/;

/** Tells whether a parameter holds a token. Its name is decoded first, because a page reads "%61t" as "at" too. */
const isToken = (parameter: string) => TOKEN_PARAMETER.test(decodeText(parameter.replace(/=.*/s, '')));

/** Removes the tokens from an address, and leaves the rest as it was written. */
export function withoutTokens(address: string): string {
  return address.replace(/^([^?#]*)\?([^#]*)/, (_, page: string, query: string) => {
    const kept = query.split('&').filter((parameter) => !isToken(parameter));
    return kept.length > 0 ? `${page}?${kept.join('&')}` : page;
  });
}

/** Returns the address with which the app opens a page. Only the site's own pages receive the user's tokens. */
export function inAppPageAddress(url: string, theme: Theme, tokens: AuthTokenRecord | null): PageAddress {
  const parsed = parse(url);
  const signedIn = tokens && parsed && isOnSite(parsed) ? { href: withoutTokens(parsed.href), tokens } : undefined;
  // The tokens are added to the parsed address, which was checked. A web view might read the original text differently.
  const [page = '', ...fragment] = (signedIn?.href ?? url).split('#');
  const query = {
    at: signedIn?.tokens.accessToken,
    at_exp: signedIn?.tokens.accessTokenExpiration,
    rt: signedIn?.tokens.refreshToken,
    rt_exp: signedIn?.tokens.refreshTokenExpiration,
    device: 'mobile',
    theme,
  };
  return { uri: [withQuery(page, query), ...fragment].join('#'), hasTokens: signedIn !== undefined };
}

interface SupportRequest {
  languageCode: string;
  user: UserRecord | null;
  theme: Theme;
  type: string;
}

export function supportPageAddress(
  { languageCode, user, theme, type }: SupportRequest,
  tokens: AuthTokenRecord | null,
): PageAddress {
  const information = user?.information;
  const uri = withQuery(`${settings.productionWebsiteUrl}/support.html`, {
    lang: languageCode,
    id: information?.id.value,
    email: information?.email,
    phone: information?.phoneNumber,
    name: information?.profile.name,
    surname: information?.profile.surName,
    theme,
    type,
    ...tokens,
  });
  return { uri, hasTokens: tokens !== null };
}
