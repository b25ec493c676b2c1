// React Native's own native modules.
import { nativeDom } from './fabric';
import { host, insets, isIOS, isTablet } from './host';
import { networkModules } from './network';
import { emit, guard, later } from './runtime';
import { announceForAccessibility } from './screenReader';
import { readInstalled, silent, versionOf, withConstants } from './stub';

const screen = { ...host.viewport, scale: 3, fontScale: 1 };
const [major, minor, patch] = versionOf('react-native').split('.').map(Number);
const reactNativeVersion = { major, minor, patch, prerelease: null };

const callsBackWith = (value: unknown) => (done: (value: unknown) => void) => done(value);

/** Each flag has the default that its script names. */
const flagSource = readInstalled('react-native/src/private/featureflags/ReactNativeFeatureFlags.js');
const featureFlags = Object.fromEntries(
  [...flagSource.matchAll(/createNativeFlagGetter\('(\w+)', ([\w.]+)\)/g)].map(([, name, value = '']) => [
    name,
    () => JSON.parse(value),
  ]),
);

const linking = {
  getInitialURL: async () => host.link ?? null,
  canOpenURL: async () => true,
  async openURL(url: string) {
    if (url.startsWith('tavorin:')) emit('url', { url });
    return true;
  },
  openSettings: async () => {},
};

/** An animation ends soon, and moves nothing. */
const animated = {
  startAnimatingNode: (_id: number, _node: number, { toValue }: { toValue: number }, done: (end: object) => void) =>
    later(() => done({ finished: true, value: toValue }), 50),
  queueAndExecuteBatchedOperations: undefined,
};

const android = {
  ...silent('DeviceEventManager SoundManager HeadlessJsTaskSupport DialogManagerAndroid'),
  PlatformConstants: withConstants({ reactNativeVersion, Version: 35, Release: '15', uiMode: 'normal' }),
  NativeAnimatedModule: animated,
  IntentAndroid: linking,
  ToastAndroid: withConstants({ SHORT: 0, LONG: 1, TOP: 49, BOTTOM: 81, CENTER: 17 }),
  PermissionsAndroid: {
    checkPermission: async () => true,
    requestPermission: async () => 'granted',
    shouldShowRequestPermissionRationale: async () => false,
  },
  AccessibilityInfo: {
    isReduceMotionEnabled: callsBackWith(false),
    isTouchExplorationEnabled: callsBackWith(false),
    announceForAccessibility,
  },
  ShareModule: { share: async () => ({ action: 'sharedAction' }) },
};

const ios = {
  ...silent('KeyboardObserver ActionSheetManager ModalManager AlertManager'),
  PlatformConstants: withConstants({
    reactNativeVersion,
    osVersion: '26.0',
    systemName: 'iOS',
    interfaceIdiom: isTablet ? 'pad' : 'phone',
  }),
  NativeAnimatedTurboModule: animated,
  LinkingManager: linking,
  SettingsManager: withConstants({ settings: {} }),
  AccessibilityManager: {
    getCurrentReduceMotionState: callsBackWith(false),
    getCurrentVoiceOverState: callsBackWith(false),
    announceForAccessibility,
  },
};

export const coreModules: Record<string, object> = {
  ...silent('ExceptionsManager DevSettings DevMenu LogBox Vibration Clipboard ImageLoader'),
  ...networkModules,
  ...(isIOS ? ios : android),
  NativeDOMCxx: nativeDom,
  NativeReactNativeFeatureFlagsCxx: featureFlags,
  NativeMicrotasksCxx: { queueMicrotask: (task: () => void) => host.node.queueMicrotask(() => guard(task)) },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (task: (deadline: object) => void) =>
      later(() => task({ didTimeout: false, timeRemaining: () => 50 })),
    cancelIdleCallback: clearTimeout,
  },
  // A development bundle throws unless it seems to come from Metro.
  SourceCode: withConstants({
    scriptURL: `${host.isDevelopment ? 'http://localhost:8081' : 'file:///app'}/index.bundle`,
  }),
  DeviceInfo: withConstants({ Dimensions: { window: screen, screen }, isEdgeToEdge: true }),
  AppState: withConstants(
    { initialAppState: 'active' },
    { getCurrentAppState: callsBackWith({ app_state: 'active' }) },
  ),
  Appearance: { getColorScheme: () => 'light' },
  I18nManager: withConstants({ isRTL: false, doLeftAndRightSwapInRTL: true }),
  StatusBarManager: withConstants(
    { HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 },
    { getHeight: callsBackWith({ height: insets.top }) },
  ),
};
