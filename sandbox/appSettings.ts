import type { SuppliedSettings } from '@/core/settings/schema';

/** Sample keys. They open nothing but the sandbox, which checks them as the real services would. */
export const sandboxKeys = {
  answer: 'SANDBOXANSWERKEY',
  speech: 'sandbox-speech-key',
  turkeyGeocoder: 'sandbox-geocoder-key',
  mapAndroid: 'sandbox-map-key-android',
  mapIos: 'sandbox-map-key-ios',
  emailValidator: 'sandbox-email-key',
  socket: 'sandbox-socket-token',
};

/** Points every address of the app at a sandbox. The service's bases differ by their first path segment. */
export function appSettings({ service, site, outside }: { service: string; site: string; outside: string }) {
  return {
    environment: 'production',

    apiUrl: `${service}/api`,
    apiV3Url: `${service}/v3`,
    apiValuationUrl: `${service}/valuation`,
    appUrl: `${service}/app`,
    appV3Url: `${service}/app-v3`,
    quibUrl: `${service}/assistant`,
    imagesUrl: `${service}/images`,
    websiteUrl: site,
    productionWebsiteUrl: site,
    socketUrl: service,

    turkeyGeocoderUrl: `${outside}/geocoder`,
    mapPlatformUrl: `${outside}/map-platform`,
    mapSiteUrl: `${outside}/map-site`,
    satelliteTilesUrl: `${outside}/tiles`,
    emailValidatorUrl: `${outside}/email`,
    speechUrl: `${outside}/speech/v1`,
    contentHostUrl: `${outside}/npm`,
    messagingUrl: `${outside}/messaging`,
    meetingUrl: `${outside}/meeting`,
    hazardMapUrl: `${outside}/hazard-map`,
    updatesPageUrl: `${outside}/updates`,
    feedbackScriptUrl: `${outside}/feedback/widget.js`,
    defaultAvatarUrl: `${outside}/avatar.svg`,

    pInterfaceH: sandboxKeys.answer,
    pInterface: sandboxKeys.speech,
    pInterfaceY: sandboxKeys.turkeyGeocoder,
    gAndroid: sandboxKeys.mapAndroid,
    giOS: sandboxKeys.mapIos,
    eValid: sandboxKeys.emailValidator,
    socketToken: sandboxKeys.socket,
    feedbackWidgetId: 'sandboxfeedbackwidge',

    supportPhone: '+90 212 000 00 00',
    supportEmail: 'support@example.com',
    supportSite: 'support.example.com',
  } satisfies SuppliedSettings;
}

/** Switch on the simulated SDKs of the browser build. A phone never gets them: its SDKs are the real ones. */
export const simulatedSdkSettings = {
  pInterfaceF: 'sandbox-fingerprint-key',
  crashReporterKey: 'sandbox-crash-key',
  performanceKey: 'sandbox-performance-key',
  attributionToken: 'sandbox-attribution',
  attributionEventTokens: 'sign_up=signup,share=share1,ilvar_widget_click=widget',
  socialAppId: 'sandbox-social-app',
  googleWebClientId: 'sandbox-google-web',
  googleIosClientId: 'sandbox-ios.apps.googleusercontent.com',
  appleServiceId: 'sandbox-apple-service',
  surveyClientId: 'sandbox-survey-client',
  surveyAccountToken: 'sandbox-survey-token',
  captchaSiteKey: 'sandbox-captcha-key',
  appStoreId: '1000000000',
} satisfies SuppliedSettings;
