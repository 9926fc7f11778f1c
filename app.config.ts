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
      paths.map((pathPrefix) => ({ scheme, host, pathPrefix })),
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
 * Adds to `app.json` what a release build decides. New app code is taken from the network only
 * when it is signed: without a certificate to check it by, there are no updates.
 */
export default function configure({ config: base }: ConfigContext): Partial<ExpoConfig> {
  const config = { ...base, ...webLinks(base), ...maps(base) };
  const { UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = process.env;
  if (!url || !codeSigningCertificate) return { ...config, updates: { enabled: false } };
  return {
    ...config,
    runtimeVersion: { policy: 'appVersion' },
    updates: {
      url,
      // The app looks and installs by itself, see `platform/updates`.
      checkAutomatically: 'NEVER',
      codeSigningCertificate,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      requestHeaders: { 'expo-channel-name': 'production' },
    },
  };
}
