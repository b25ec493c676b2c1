import { Buffer } from 'node:buffer';
import { pageFrame } from '../view';
import { host, insets, windowFrame } from './host';
import { nitroModule } from './nitro';
import { takePayload } from './pushes';
import { reanimatedModule } from './reanimated';
import { each, silent, toArrayBuffer, withConstants } from './stub';
import { mapCentres } from './views';
import { mountedViews, root } from './viewTree';
import { workletsModule } from './worklets';

const resolvesTo = (value?: unknown) => async () => value;
const onAndroid = (modules: Record<string, object>) => (host.os === 'android' ? modules : {});

const analyticsApp = {
  appConfig: { name: '[DEFAULT]' },
  options: { apiKey: 'key', appId: 'app', messagingSenderId: '1', projectId: 'project' },
};

/** The outside SDKs. */
const sdks = {
  '@bugsnag/react-native': {
    BugsnagReactNative: {
      configure: () => ({ apiKey: host.settings.crashReporterKey }),
      getPayloadInfo: () => ({}),
    },
    ...silent('BugsnagReactNativeEmitter'),
  },
  '@dengage-tech/react-native-dengage': {
    DengageRN: {
      getUserPermission: resolvesTo(true),
      getInboxMessages: resolvesTo([]),
      getLastPushPayload: takePayload,
    },
  },
  '@fingerprintjs/fingerprintjs-pro-react-native': { RNFingerprintjsPro: { getVisitorId: resolvesTo('visitor') } },
  '@react-native-firebase/app': {
    NativeRNFBTurboApp: withConstants({ NATIVE_FIREBASE_APPS: [analyticsApp], FIREBASE_RAW_JSON: '{}' }),
    ...silent('NativeRNFBTurboUtils'),
  },
  '@react-native-firebase/analytics': { NativeRNFBTurboAnalytics: withConstants({}, { logEvent: resolvesTo() }) },
  '@react-native-google-signin/google-signin': silent('RNGoogleSignin'),
  'react-native-adjust': silent('Adjust AdjustEventEmitter'),
  'react-native-fbsdk-next': silent('FBSettings FBAccessToken FBAppEventsLogger FBLoginManager'),
};

/** The native modules of each package. They are there only if autolinking links it. */
export const libraryModules: Record<string, Record<string, object>> = {
  ...sdks,
  '@eabdullazyanov/react-native-sms-user-consent': onAndroid({
    ReactNativeSmsUserConsent: withConstants({}, each('startNativeSmsListener stopNativeSmsListener', resolvesTo())),
  }),
  '@react-native-community/datetimepicker': onAndroid(
    each('RNCDatePicker RNCTimePicker RNCMaterialDatePicker RNCMaterialTimePicker', {
      open: resolvesTo({ action: 'dismissedAction' }),
      dismiss: resolvesTo(true),
    }),
  ),
  '@react-native-community/netinfo': {
    RNCNetInfo: {
      getCurrentState: resolvesTo({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
  },
  'react-native-blob-util': silent('ReactNativeBlobUtil'),
  'react-native-gesture-handler': { RNGestureHandlerModule: { install: () => true } },
  'react-native-keyboard-controller': {
    KeyboardController: withConstants(
      { keyboardBorderRadius: 0 },
      { viewPositionInWindow: async (tag: number) => pageFrame(mountedViews.get(tag) ?? root) },
    ),
    ...silent('StatusBarManagerCompat'),
  },
  'react-native-maps': { RNMapsAirModule: { getCamera: async (tag: number) => ({ center: mapCentres.get(tag) }) } },
  'react-native-nitro-modules': { NitroModules: nitroModule },
  'react-native-quick-base64': {
    QuickBase64: {
      base64ToArrayBuffer: (text: string) => toArrayBuffer(Buffer.from(text, 'base64')),
      base64FromArrayBuffer: (buffer: ArrayBuffer, isUrlSafe: boolean) =>
        Buffer.from(buffer).toString(isUrlSafe ? 'base64url' : 'base64'),
    },
  },
  'react-native-reanimated': { ReanimatedModule: reanimatedModule },
  'react-native-safe-area-context': {
    RNCSafeAreaContext: withConstants({ initialWindowMetrics: { insets, frame: windowFrame } }),
  },
  'react-native-screens': silent('RNSModule'),
  'react-native-svg': silent('RNSVGSvgViewModule RNSVGRenderableModule'),
  'react-native-webview': { RNCWebViewModule: { isFileUploadSupported: resolvesTo(true) } },
  'react-native-worklets': { WorkletsModule: workletsModule },
};
