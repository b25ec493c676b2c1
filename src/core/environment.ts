import { settings } from './settings';

export const Environment = { BETA: 'beta', PREPROD: 'preprod', PRODUCTION: 'production' } as const;
export type Environment = (typeof Environment)[keyof typeof Environment];

export const CURRENT_ENVIRONMENT: Environment =
  Object.values(Environment).find((name) => name === settings.environment) ?? Environment.PRODUCTION;

/** @public */
export const isProd = CURRENT_ENVIRONMENT === Environment.PRODUCTION;

const displayNames: Record<Environment, string> = { beta: 'Beta', preprod: 'Ön Üretim', production: 'Canlı' };

export function getEnvironmentDisplayName(name: Environment = CURRENT_ENVIRONMENT): string {
  return displayNames[name];
}

const serviceBases = [
  settings.apiUrl,
  settings.apiV3Url,
  settings.apiValuationUrl,
  settings.appUrl,
  settings.appV3Url,
  settings.apiNonProxiedUrl,
  settings.apiReportUrl,
  settings.apiHistoryUrl,
  settings.quibUrl,
  settings.imagesUrl,
  settings.websiteUrl,
].filter(Boolean);

/** The base must end where the host or a path segment does: "api.site.com.evil.com" is not under "api.site.com". */
function isUnderBase(address: string, base: string): boolean {
  return address.startsWith(base) && ['', '/', '?'].includes(address.charAt(base.length));
}

/** Whether an address is the service's own, and so may be sent the user's token. */
export function isServiceAddress(address: string): boolean {
  return serviceBases.some((base) => isUnderBase(address, base));
}
