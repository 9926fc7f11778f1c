import { Networking } from 'react-native';

/** Takes cookies that `WebView` wrote away again. The phone can only empty the whole store. */
export const dropCookies = (_names: readonly string[]) =>
  new Promise<void>((resolve) => {
    Networking.clearCookies(() => resolve());
  });
