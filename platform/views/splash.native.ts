import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that the system shows while the app starts. */
export const splash = {
  /** Keeps it until `hide`; to be called before the first view. */
  keep: () => void preventAutoHideAsync().catch(() => false),
  hide: () => void hideAsync().catch(() => undefined),
};
