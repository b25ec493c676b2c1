// Also loaded by `app.config.ts` under plain Node, so it imports nothing.

interface SettingDefinition {
  /** The environment variable that supplies it. */
  variable: string;
  /** An address loses its trailing slash and must be HTTPS in a release. */
  isAddress?: boolean;
  /**
   * A release cannot be built without this setting. Any other setting may be left empty: its service is then off,
   * unless the setting has a `standard`.
   */
  isRequired?: boolean;
  /** The default: the public address of an outside service, or another value that suits most deployments. */
  standard?: string;
  form?: RegExp;
}

const base = (variable: string): SettingDefinition => ({ variable, isAddress: true, isRequired: true });
const address = (variable: string, standard?: string): SettingDefinition => ({ variable, isAddress: true, standard });
const text = (variable: string, standard?: string): SettingDefinition => ({ variable, standard });

export const settingDefinitions = {
  environment: { variable: 'TAVORIN_ENVIRONMENT', standard: 'production', form: /^(beta|preprod|production)$/ },

  apiUrl: base('TAVORIN_API_URL'),
  apiV3Url: base('TAVORIN_API_V3_URL'),
  apiValuationUrl: base('TAVORIN_API_VALUATION_URL'),
  appUrl: base('TAVORIN_APP_URL'),
  appV3Url: base('TAVORIN_APP_V3_URL'),
  quibUrl: base('TAVORIN_ASSISTANT_URL'),
  imagesUrl: base('TAVORIN_IMAGES_URL'),
  websiteUrl: base('TAVORIN_WEBSITE_URL'),
  /** Legal pages and some share links lead to the production site from every environment. */
  productionWebsiteUrl: base('TAVORIN_PRODUCTION_WEBSITE_URL'),
  socketUrl: base('TAVORIN_SOCKET_URL'),
  apiNonProxiedUrl: address('TAVORIN_API_NON_PROXIED_URL'),
  apiReportUrl: address('TAVORIN_API_REPORT_URL'),
  apiHistoryUrl: address('TAVORIN_API_HISTORY_URL'),

  turkeyGeocoderUrl: address('TAVORIN_TURKEY_GEOCODER_URL', 'https://geocode-maps.yandex.ru'),
  mapPlatformUrl: address('TAVORIN_MAP_PLATFORM_URL', 'https://maps.googleapis.com'),
  mapSiteUrl: address('TAVORIN_MAP_SITE_URL', 'https://maps.google.com'),
  satelliteTilesUrl: address('TAVORIN_SATELLITE_TILES_URL'),
  emailValidatorUrl: address('TAVORIN_EMAIL_VALIDATOR_URL'),
  speechUrl: address('TAVORIN_SPEECH_URL', 'https://api.openai.com/v1'),
  /** Serves npm packages as `<package>@<version>/<file>` to the pages shown in web views. */
  contentHostUrl: address('TAVORIN_CONTENT_HOST_URL', 'https://cdn.jsdelivr.net/npm'),
  messagingUrl: address('TAVORIN_MESSAGING_URL', 'https://wa.me'),
  /** The video-meeting service. An event in the calendar can have a link to a meeting there. */
  meetingUrl: address('TAVORIN_MEETING_URL', 'https://meet.jit.si'),
  hazardMapUrl: address('TAVORIN_HAZARD_MAP_URL'),
  updatesPageUrl: address('TAVORIN_UPDATES_PAGE_URL'),
  feedbackScriptUrl: address('TAVORIN_FEEDBACK_SCRIPT_URL'),
  defaultAvatarUrl: address('TAVORIN_DEFAULT_AVATAR_URL'),

  /** The AES key of the encrypted answers. */
  pInterfaceH: { variable: 'TAVORIN_ANSWER_KEY', isRequired: true, form: /^[\x21-\x7e]{16}$/ },
  /** The speech service's key. */
  pInterface: text('TAVORIN_SPEECH_KEY'),
  /** The fingerprinting service's public key. */
  pInterfaceF: text('TAVORIN_FINGERPRINT_KEY'),
  /** The key of the geocoder for Turkey. */
  pInterfaceY: text('TAVORIN_TURKEY_GEOCODER_KEY'),
  /** The map platform's keys. */
  gAndroid: text('TAVORIN_MAP_KEY_ANDROID'),
  giOS: text('TAVORIN_MAP_KEY_IOS'),
  /** The e-mail validation service's key. */
  eValid: text('TAVORIN_EMAIL_VALIDATOR_KEY'),
  mapStyleId: text('TAVORIN_MAP_STYLE_ID'),
  socketToken: text('TAVORIN_SOCKET_TOKEN'),
  crashReporterKey: text('TAVORIN_CRASH_REPORTER_KEY'),
  performanceKey: text('TAVORIN_PERFORMANCE_KEY'),
  attributionToken: text('TAVORIN_ATTRIBUTION_TOKEN'),
  /** Pairs of `event=token`, joined by commas. */
  attributionEventTokens: { variable: 'TAVORIN_ATTRIBUTION_EVENT_TOKENS', form: /^\w+=\w+(,\w+=\w+)*$/ },
  pushKeyAndroid: text('TAVORIN_PUSH_KEY_ANDROID'),
  pushKeyIos: text('TAVORIN_PUSH_KEY_IOS'),
  /** The push platform's addresses: pairs of `name=address`, joined by commas. The SDK defines the names. */
  pushEndpoints: { variable: 'TAVORIN_PUSH_ENDPOINTS', form: /^\w+=https:[^,]+(,\w+=https:[^,]+)*$/ },
  /** Paths of the files that hold the analytics service's keys. Push messages on Android need the Android file too. */
  serviceFileAndroid: text('TAVORIN_SERVICE_FILE_ANDROID'),
  serviceFileIos: text('TAVORIN_SERVICE_FILE_IOS'),
  socialAppId: text('TAVORIN_SOCIAL_APP_ID'),
  socialClientToken: text('TAVORIN_SOCIAL_CLIENT_TOKEN'),
  googleWebClientId: text('TAVORIN_GOOGLE_WEB_CLIENT_ID'),
  googleIosClientId: text('TAVORIN_GOOGLE_IOS_CLIENT_ID'),
  appleServiceId: text('TAVORIN_APPLE_SERVICE_ID'),
  surveyClientId: text('TAVORIN_SURVEY_CLIENT_ID'),
  surveyAccountToken: text('TAVORIN_SURVEY_ACCOUNT_TOKEN'),
  captchaSiteKey: text('TAVORIN_CAPTCHA_SITE_KEY'),
  feedbackWidgetId: text('TAVORIN_FEEDBACK_WIDGET_ID'),

  /** Shown to a user whose account the service refuses to delete. */
  supportPhone: text('TAVORIN_SUPPORT_PHONE'),
  supportEmail: text('TAVORIN_SUPPORT_EMAIL'),
  supportSite: text('TAVORIN_SUPPORT_SITE'),

  packageId: text('TAVORIN_PACKAGE_ID', 'com.tavorin.app'),
  /** The stores want a higher one with each upload. */
  buildNumber: { variable: 'TAVORIN_BUILD_NUMBER', standard: '1', form: /^[1-9]\d{0,8}$/ },
  appStoreId: text('TAVORIN_APP_STORE_ID'),
  calendarAccount: text('TAVORIN_CALENDAR_ACCOUNT', 'com.tavorin.app'),
} satisfies Record<string, SettingDefinition>;

export type SettingName = keyof typeof settingDefinitions;
export type Settings = Readonly<Record<SettingName, string>>;
export type SuppliedSettings = Partial<Settings>;

const isSettingName = (name: string): name is SettingName => name in settingDefinitions;
const settingNames = Object.keys(settingDefinitions).filter(isSettingName);
const definitionOf = (name: SettingName): SettingDefinition => settingDefinitions[name];

function tabulate(valueFor: (name: SettingName) => string): Settings {
  return Object.fromEntries(settingNames.map((name) => [name, valueFor(name)])) as Settings;
}

/** Gives every setting a value: the supplied one, else its standard, else an empty text. */
export function completeSettings(supplied: SuppliedSettings): Settings {
  return tabulate((name) => {
    const { isAddress, standard = '' } = definitionOf(name);
    const value = supplied[name]?.trim() || standard;
    return isAddress ? value.replace(/\/+$/, '') : value;
  });
}

export function settingsFromVariables(variables: Record<string, string | undefined>): Settings {
  return completeSettings(tabulate((name) => variables[definitionOf(name).variable] ?? ''));
}

/** One line for each fault. It names the variable and never its value, which may be a secret. */
export function findSettingFaults(settings: Settings, { isRelease }: { isRelease: boolean }): string[] {
  return settingNames.flatMap((name) => {
    const { variable, isAddress, isRequired, form } = definitionOf(name);
    const value = settings[name];
    if (!value) return isRelease && isRequired ? [`${variable} is not set`] : [];
    if (form && !form.test(value)) return [`${variable} does not have the form ${form.source}`];
    if (isAddress && isRelease && !/^https:\/\/[^/]/.test(value)) return [`${variable} must be an HTTPS address`];
    if (isAddress && !/^https?:\/\/[^/]/.test(value)) return [`${variable} must be a web address`];
    return [];
  });
}
