import { settings } from '../settings';
import { safeOpenURL } from './open';

/** Opens a page of the public web site in the in-app browser. The path has no leading slash. */
export const openTavorinUrl = (path: string) => safeOpenURL(null, `${settings.productionWebsiteUrl}/${path}`);

export const openTavorinContact = () => openTavorinUrl('iletisim');
export const openRegister = openTavorinUrl;
export const openPasswordReset = openTavorinUrl;
export const openTermsOfUse = openTavorinUrl;

/** Takes a path with or without a leading slash. */
export const openPrivacyPolicy = (path: string) => openTavorinUrl(path.replace(/^\//, ''));
