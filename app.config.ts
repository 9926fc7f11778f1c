import type { ConfigContext, ExpoConfig } from 'expo/config';

/** Lets the phone open links to the marketplace's web sites in the app. */
function webLinks({ android, ios, extra }: Partial<ExpoConfig>): Partial<ExpoConfig> {
  const origins: string = process.env.EXPO_PUBLIC_WEB_ORIGINS ?? '';
  const hosts = origins.split(',').filter(Boolean);
  if (hosts.length === 0) return {};
  // Those that `app/navigation/linking` has a screen for; all others stay in the browser.
  const paths: string[] = extra?.linkedPaths ?? [];
  const data = hosts.flatMap((host) =>
    ['https', 'http'].flatMap((scheme) =>
      paths.map((path) => ({ scheme, host, [path.endsWith('/') ? 'pathPrefix' : 'path']: path })),
    ),
  );
  const category = ['BROWSABLE', 'DEFAULT'];
  return {
    android: {
      ...android,
      intentFilters: [{ action: 'VIEW', autoVerify: true, data, category }],
    },
    ios: { ...ios, associatedDomains: hosts.map((host) => `applinks:${host}`) },
  };
}

/** Without a key the phone's maps are Apple's, and on Android there are none. */
function maps({ plugins = [] }: Partial<ExpoConfig>): Partial<ExpoConfig> {
  const key = process.env.EXPO_PUBLIC_MAPS_KEY;
  const keys = key ? { androidGoogleMapsApiKey: key, iosGoogleMapsApiKey: key } : {};
  return { plugins: [...plugins, ['react-native-maps', keys]] };
}

/**
 * The files that Firebase's console gives for each app. Without them there is no push, remote
 * configuration, analytics or crash report.
 */
function firebase({ android, ios, plugins = [] }: Partial<ExpoConfig>): Partial<ExpoConfig> {
  const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST } = process.env;
  if (!GOOGLE_SERVICES_JSON && !GOOGLE_SERVICE_INFO_PLIST) return {};
  return {
    android: { ...android, googleServicesFile: GOOGLE_SERVICES_JSON },
    ios: { ...ios, googleServicesFile: GOOGLE_SERVICE_INFO_PLIST },
    plugins: [...plugins, '@react-native-firebase/app', '@react-native-firebase/crashlytics'],
  };
}

/** Google's page comes back to the iPhone app by an address that is its client id, turned round. */
function googleSignIn({ plugins = [] }: Partial<ExpoConfig>): Partial<ExpoConfig> {
  const client = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;
  const id = client?.replace('.apps.googleusercontent.com', '');
  const options = {
    // Firebase comes as Swift packages: so must this, or the app has Google's shared code twice.
    iosDependencyManager: 'spm',
    ...(id && { iosUrlScheme: `com.googleusercontent.apps.${id}` }),
  };
  return { plugins: [...plugins, ['@react-native-google-signin/google-signin', options]] };
}

/** The stores refuse a second build with the same number. */
function buildNumber({ android, ios }: Partial<ExpoConfig>): Partial<ExpoConfig> {
  const { BUILD_NUMBER } = process.env;
  if (!BUILD_NUMBER) return {};
  return {
    android: { ...android, versionCode: Number(BUILD_NUMBER) },
    ios: { ...ios, buildNumber: BUILD_NUMBER },
  };
}

/** By these an iPhone finds the app in its store and learns whether there is a newer version. */
function appStore({ ios }: Partial<ExpoConfig>): Partial<ExpoConfig> {
  const id = /\/id(\d+)/.exec(process.env.EXPO_PUBLIC_APP_STORE_URL ?? '')?.[1];
  if (!id) return {};
  const infoPlist = { ...ios?.infoPlist, AppStoreID: id, AppStoreCountry: 'id' };
  return { ios: { ...ios, infoPlist } };
}

const additions = [webLinks, maps, firebase, googleSignIn, buildNumber, appStore];

/**
 * Adds to `app.json` what a release build decides. New app code is taken from the network only
 * when it is signed: without a certificate to check it by, there are no updates.
 */
export default function configure({ config: base }: ConfigContext): Partial<ExpoConfig> {
  const config = additions.reduce((made, add) => ({ ...made, ...add(made) }), base);
  const { UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = process.env;
  if (!url || url === 'none' || !codeSigningCertificate)
    return { ...config, updates: { enabled: false } };
  return {
    ...config,
    runtimeVersion: { policy: 'appVersion' },
    updates: {
      url,
      // The app looks and installs by itself, see `platform/app/updates`.
      checkAutomatically: 'NEVER',
      codeSigningCertificate,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      requestHeaders: { 'expo-channel-name': 'production' },
    },
  };
}
