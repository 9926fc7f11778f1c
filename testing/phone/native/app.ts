import { expoModule } from './expo.ts';
import { done, silent } from './silent.ts';

export const ExponentConstants = expoModule({
  manifest: '{}',
  executionEnvironment: 'standalone',
  statusBarHeight: 24,
});

export const ExpoApplication = expoModule({
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: '1',
  applicationId: 'com.dravik.rivizavirizudad',
  applicationName: 'Vorna UMKM',
});

/** How often the app has been started again with the code that it had fetched. */
export const restarts = { count: 0 };

/** How often the back key has led out of the app. */
export const exits = { count: 0 };

export const DeviceEventManager = {
  invokeDefaultBackPressHandler() {
    exits.count += 1;
  },
};

/** As in a build that takes its code from the store alone, unless a road enables it first. */
export const ExpoUpdates = expoModule({
  isEnabled: false,
  checkForUpdateAsync: async () => ({ isAvailable: true, manifestString: '{}' }),
  fetchUpdateAsync: async () => ({ isNew: true, manifestString: '{}' }),
  async reload() {
    restarts.count += 1;
  },
  isEmbeddedLaunch: true,
  isEmergencyLaunch: false,
  manifestString: '{}',
  commitTime: null,
  channel: '',
  runtimeVersion: '1.0.0',
  localAssets: {},
  isUsingEmbeddedAssets: true,
  updateId: null,
  checkAutomatically: 'NEVER',
});

/** It asks the store, which knows nothing of an app that it didn't install. */
export const ExpoInAppUpdates = expoModule({
  async checkForUpdate() {
    throw new Error('ERROR_APP_NOT_OWNED');
  },
});

export const ExpoStoreReview = expoModule({
  isAvailableAsync: async () => true,
  requestReview: done,
});

export const ExpoSplashScreen = expoModule({
  preventAutoHideAsync: async () => true,
  hide: silent,
  hideAsync: done,
  setOptions: silent,
});

export const ExpoAsset = expoModule({ downloadAsync: async () => 'file:///data/an-asset' });

const fonts: string[] = [];
export const ExpoFontLoader = expoModule({
  getLoadedFonts: () => fonts,
  loadAsync: async (name: string) => void fonts.push(name),
});
