import { readFileSync } from 'node:fs';

const { checkReleaseSettings } = jest.requireActual('./releaseSettings.cjs');

const names = readFileSync('platform/app/config.ts', 'utf8').match(/EXPO_PUBLIC_\w+/g) ?? [];
const release = {
  ...Object.fromEntries(names.map((name) => [name, 'its own'])),
  EXPO_PUBLIC_ENV: 'prod',
};

test('a release build needs its own settings and names those that it lacks; others need none', () => {
  expect(() => checkReleaseSettings({ EXPO_PUBLIC_ENV: 'staging' })).not.toThrow();
  expect(() => checkReleaseSettings({ ...release, EXPO_PUBLIC_SENTRY_DSN: '' })).not.toThrow();
  const lacking = {
    EXPO_PUBLIC_REDUX_PERSIST_KEY: 'development-only-key',
    EXPO_PUBLIC_BASE_URL: '',
    EXPO_PUBLIC_MIXPANEL_KEY: undefined,
  };
  expect(() => checkReleaseSettings({ ...release, ...lacking })).toThrow(
    /:\nEXPO_PUBLIC_REDUX_PERSIST_KEY\nEXPO_PUBLIC_MIXPANEL_KEY\nEXPO_PUBLIC_BASE_URL$/,
  );
});

test("a phone's project needs Firebase's file and a number of its own, a browser's build neither", () => {
  expect(() => checkReleaseSettings(release)).not.toThrow();
  expect(() => checkReleaseSettings({ ...release, BUILD_NUMBER: '7' }, 'ios')).toThrow(
    /:\nGOOGLE_SERVICE_INFO_PLIST$/,
  );
  const android = { ...release, BUILD_NUMBER: '7', GOOGLE_SERVICES_JSON: 'google-services.json' };
  expect(() => checkReleaseSettings(android, 'android')).not.toThrow();
});
