import type { ConfigContext, ExpoConfig } from 'expo/config';

/**
 * Adds to `app.json` what a release build decides. New app code is taken from the network only
 * when it is signed: without a certificate to check it by, there are no updates.
 */
export default function configure({ config }: ConfigContext): Partial<ExpoConfig> {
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
