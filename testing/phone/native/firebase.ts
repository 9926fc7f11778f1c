/*
 * Records what the app reports to analytics and crash reporting in firebase.sent, and serves
 * remote configuration from firebase.values. Those values also decide whether a Firebase app
 * exists at all. The configuration starts with the defaults that the app sets, and the remote
 * values join them once fetchAndActivate has been called. Defaults and the fetched flag belong to
 * the module, so they last as long as it stays loaded.
 */
import { isAndroid } from '../device.ts';
import { done, listening, silent } from './silent.ts';

const APP = {
  appConfig: { name: '[DEFAULT]' },
  options: { apiKey: 'key', appId: '1:1:android:1', messagingSenderId: '1', projectId: 'made-up' },
};

/**
 * Nothing of it is there in a build without Firebase's files. A road that needs it names `values`,
 * the remote configuration, before the app starts.
 */
export const firebase = {
  values: undefined as Record<string, string> | undefined,
  /** What analytics and crash reports were sent. */
  sent: [] as unknown[][],
};

/**
 * Builds a method that notes its name before its arguments: logEvent('open', {}) is kept as
 * ['event', 'open', {}].
 */
const record =
  (what: string) =>
  async (...details: unknown[]) =>
    void firebase.sent.push([what, ...details]);

export const NativeRNFBTurboApp = {
  ...listening,
  // Worked out at each call, so it follows what firebase.values holds at that moment.
  getConstants: () => ({
    NATIVE_FIREBASE_APPS: firebase.values ? [APP] : [],
    FIREBASE_RAW_JSON: '{}',
  }),
  eventsNotifyReady: silent,
  eventsAddListener: silent,
  eventsRemoveListener: silent,
  setLogLevel: silent,
};

export const NativeRNFBTurboAnalytics = {
  logEvent: record('event'),
  setUserId: record('analytics user'),
};

export const NativeRNFBTurboCrashlytics = {
  getConstants: () => ({
    isCrashlyticsCollectionEnabled: true,
    isErrorGenerationOnJSCrashEnabled: true,
    isCrashlyticsJavascriptExceptionHandlerChainingEnabled: true,
  }),
  // Unlike the methods made by record, this one and recordError return no promise.
  log: (line: string) => void firebase.sent.push(['line', line]),
  setUserId: record('crash user'),
  setAttributes: record('crash attributes'),
  recordError: (error: object) => void firebase.sent.push(['error', error]),
};

type Defaults = Record<string, unknown>;
let defaults: Defaults = {};
let isFetched = false;

/**
 * Values become strings with their source beside them. The remote ones are listed after the
 * defaults, so for a key in both the remote one wins: default 1 and remote "2" give "2" from
 * "remote".
 */
const valuesOf = (source: string, values: Defaults = {}) =>
  Object.entries(values).map(([key, value]) => [key, { value: String(value), source }]);

/** Each answer has all values. */
const state = () => ({
  constants: {
    fetchTimeout: 60,
    minimumFetchInterval: 43200,
    lastFetchTime: 0,
    lastFetchStatus: isFetched ? 'success' : 'no_fetch_yet',
    values: Object.fromEntries([
      ...valuesOf('default', defaults),
      ...(isFetched ? valuesOf('remote', firebase.values) : []),
    ]),
  },
});

export const NativeRNFBTurboConfig = {
  getConstants: () => state().constants,
  setConfigSettings: async () => state(),
  // New defaults replace the earlier ones as a whole, and the app's name plays no part.
  async setDefaults(_app: string, values: Defaults) {
    defaults = values;
    return { ...state(), result: null };
  },
  // The result is true at each call, also when nothing is new or there are no remote values.
  async fetchAndActivate() {
    isFetched = true;
    return { ...state(), result: true };
  },
};

/** Not part of the Android app: it would take the messages from the other library. */
export const NativeRNFBTurboMessaging = isAndroid
  ? undefined
  : {
      getConstants: () => ({ isAutoInitEnabled: true, isRegisteredForRemoteNotifications: true }),
      signalBackgroundMessageHandlerSet: silent,
      completeNotificationProcessing: silent,
      registerForRemoteNotifications: done,
      getToken: async () => 'messaging-token',
    };
