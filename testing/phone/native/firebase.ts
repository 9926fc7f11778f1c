import { listening, silent } from './silent.ts';

/** As in a build without Firebase's settings file: the other modules are never reached. */
export const NativeRNFBTurboApp = {
  ...listening,
  getConstants: () => ({ NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: '{}' }),
  eventsNotifyReady: silent,
  eventsAddListener: silent,
  eventsRemoveListener: silent,
  setLogLevel: silent,
};
