import { done, listening } from './silent.ts';

/** Without an address to report to, the library asks for no more. */
export const RNSentry = { ...listening, disableNativeFramesTracking: done };

export const MixpanelReactNative = {
  initialize: done,
  setFlushOnBackground: done,
  track: done,
};
