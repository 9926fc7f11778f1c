/*
 * Takes the calls of the libraries for error reports and usage counts, and sends nothing on. The
 * answers are fixed, mostly a success or null, so that the libraries carry on. The one thing kept
 * is the address in reporting.to, which initNativeSdk fills and which is empty before that.
 */
import { done, listening, silent } from './silent.ts';

/** Where errors are reported to, once their service has started. */
export const reporting = { to: '' };

export const RNSentry = {
  ...listening,
  async initNativeSdk({ dsn }: { dsn: string }) {
    reporting.to = dsn;
    return true;
  },
  // Claims success although the envelope is dropped.
  captureEnvelope: async () => true,
  closeNativeSdk: async () => true,
  fetchModules: async () => null,
  fetchNativeAppStart: async () => null,
  fetchNativeDeviceContexts: async () => ({ contexts: { device: { family: 'phone' } } }),
  fetchNativeFrames: async () => null,
  fetchNativeRelease: async () => ({ id: 'an-app', version: '1.0.0', build: '1' }),
  fetchNativeSdkInfo: async () => ({ name: 'sentry.java.android', version: '8.0.0' }),
  fetchNativePackageName: () => 'an-app',
  getCurrentReplayId: () => null,
  crashedLastRun: async () => false,
  setActiveSpanId: () => true,
  setCurrentScopePropagationContext: () => true,
  enableNativeFramesTracking: silent,
  disableNativeFramesTracking: silent,
  addBreadcrumb: silent,
  clearBreadcrumbs: silent,
  removeContext: silent,
  setContext: silent,
  setExtra: silent,
  setTag: silent,
  setUser: silent,
};

export const MixpanelReactNative = {
  initialize: done,
  setFlushOnBackground: done,
  track: done,
};
