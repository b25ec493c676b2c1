import { settings } from './settings';

export const Environment = { BETA: 'beta', PREPROD: 'preprod', PRODUCTION: 'production' } as const;
export type Environment = (typeof Environment)[keyof typeof Environment];

export const CURRENT_ENVIRONMENT: Environment =
  Object.values(Environment).find((name) => name === settings.environment) ?? Environment.PRODUCTION;

export const getCurrentEnvironment = (): Environment => CURRENT_ENVIRONMENT;
export const getAvailableEnvironments = (): Environment[] => Object.values(Environment);
export const isValidEnvironment = (name: string): name is Environment => Object.hasOwn(displayNames, name);

export const isEnvironment = (name: string) => name === CURRENT_ENVIRONMENT;
export const isBetaEnvironment = () => isEnvironment(Environment.BETA);
export const isPreprodEnvironment = () => isEnvironment(Environment.PREPROD);
export const isProductionEnvironment = () => isEnvironment(Environment.PRODUCTION);
/**
 * This and `isDevelopmentMode` return true in the beta environment, which developers use. In a development build for
 * another environment they return false.
 */
export const isDevelopmentEnvironment = isBetaEnvironment;
export const isDevelopmentMode = isBetaEnvironment;
export const isDev = isDevelopmentEnvironment();
export const isProd = isProductionEnvironment();

const displayNames: Record<Environment, string> = { beta: 'Beta', preprod: 'Ön Üretim', production: 'Canlı' };

export function getEnvironmentDisplayName(name: string = CURRENT_ENVIRONMENT): string {
  return isValidEnvironment(name) ? displayNames[name] : 'Bilinmeyen';
}

const bases = {
  apiUrl: settings.apiUrl,
  apiV3Url: settings.apiV3Url,
  apiValuationUrl: settings.apiValuationUrl,
  appUrl: settings.appUrl,
  appV3Url: settings.appV3Url,
  apiNonProxiedUrl: settings.apiNonProxiedUrl,
  apiReportUrl: settings.apiReportUrl,
  apiHistoryUrl: settings.apiHistoryUrl,
  quibUrl: settings.quibUrl,
  imagesUrl: settings.imagesUrl,
  websiteUrl: settings.websiteUrl,
};

export type EnvironmentConfig = typeof bases & { isDev: boolean; isProduction: boolean };

export const currentConfig: EnvironmentConfig = { ...bases, isDev, isProduction: isProd };
export const getCurrentEnvironmentConfig = () => currentConfig;

/** Holds only the addresses of the environment for which the app was built. */
export const ENVIRONMENT_CONFIGS: Partial<Record<Environment, EnvironmentConfig>> = {
  [CURRENT_ENVIRONMENT]: currentConfig,
};

export const getEnvironmentConfig = (name: string) =>
  isValidEnvironment(name) ? ENVIRONMENT_CONFIGS[name] : undefined;

/** Like `getEnvironmentConfig`, but an unknown name counts as production. */
export const getEnvironmentConfigSafe = (name: string) =>
  getEnvironmentConfig(isValidEnvironment(name) ? name : Environment.PRODUCTION);

export const getApiUrl = (name = CURRENT_ENVIRONMENT) => getEnvironmentConfig(name)?.apiUrl;
export const getWebsiteUrl = (name = CURRENT_ENVIRONMENT) => getEnvironmentConfig(name)?.websiteUrl;

const serviceBases = Object.values(bases).filter(Boolean);

/**
 * Whether an address lies under a base. After the base, the address must end or go on with "/" or "?", because
 * "api.site.com.evil.com" is not under "api.site.com".
 */
function isUnderBase(address: string, base: string): boolean {
  return address.startsWith(base) && ['', '/', '?'].includes(address.charAt(base.length));
}

/** Whether an address belongs to the service. Only requests to such an address may carry the user's token. */
export function isServiceAddress(address: string): boolean {
  return serviceBases.some((base) => isUnderBase(address, base));
}
