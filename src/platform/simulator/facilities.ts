/** The facilities whose operations tests can read back and make fail. */
interface Facilities {
  addressBook: import('../interfaces/addressBook').AddressBook;
  analytics: import('../interfaces/analytics').Analytics;
  appleSignIn: import('../interfaces/appleSignIn').AppleSignIn;
  attribution: import('../interfaces/attribution').Attribution;
  audio: import('../interfaces/audio').AudioPlayer;
  calendars: import('../interfaces/calendars').Calendars;
  clipboard: import('../interfaces/clipboard').Clipboard;
  crashReporter: import('../interfaces/crashReporter').CrashReporter;
  device: import('../interfaces/device').Device;
  dialogs: import('../interfaces/dialogs').Dialogs;
  documentPicker: import('../interfaces/documentPicker').DocumentPicker;
  documents: import('../interfaces/documents').Documents;
  eventStream: import('../interfaces/eventStream').EventStream;
  files: import('../interfaces/files').Files;
  fingerprint: import('../interfaces/fingerprint').Fingerprint;
  googleSignIn: import('../interfaces/googleSignIn').GoogleSignIn;
  haptics: import('../interfaces/haptics').Haptics;
  imagePicker: import('../interfaces/imagePicker').ImagePicker;
  inAppBrowser: import('../interfaces/inAppBrowser').InAppBrowser;
  keyValueStore: import('../interfaces/keyValueStore').KeyValueStore;
  links: import('../interfaces/links').Links;
  localNotifications: import('../interfaces/localNotifications').LocalNotifications;
  location: import('../interfaces/location').Location;
  performanceMonitor: import('../interfaces/performanceMonitor').PerformanceMonitor;
  permissions: import('../interfaces/permissions').Permissions;
  pushPlatform: import('../interfaces/pushPlatform').PushPlatform;
  secureStore: import('../interfaces/secureStore').SecureStore;
  share: import('../interfaces/share').Share;
  shortcuts: import('../interfaces/shortcuts').Shortcuts;
  socialLogin: import('../interfaces/socialLogin').SocialLogin;
  speechOutput: import('../interfaces/speechOutput').SpeechOutput;
  speechRecognition: import('../interfaces/speechRecognition').SpeechRecognition;
  splash: import('../interfaces/splash').Splash;
  storeReview: import('../interfaces/storeReview').StoreReview;
  survey: import('../interfaces/survey').Survey;
  toast: import('../interfaces/toast').Toast;
  transport: import('../interfaces/transport').Transport;
  webStorage: import('../interfaces/webStorage').WebStorage;
  webView: { navigate(url: string): void };
}

export type Facility = keyof Facilities;

/** For instance "files.write". */
export type Operation = { [Name in Facility]: `${Name}.${keyof Facilities[Name] & string}` }[Facility];
