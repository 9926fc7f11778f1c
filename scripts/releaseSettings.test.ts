/*
 * Holds the release check against the real example file, and that file against the names found in
 * the configuration code. `release` is a complete set that passes; the cases change single values
 * of it. Paths are relative, so the tests must run from the project's root.
 */
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

const { checkReleaseSettings } = jest.requireActual('./releaseSettings.cjs');

const example = parseEnv(readFileSync('.env.production.example', 'utf8'));
const release = Object.fromEntries(
  Object.entries(example).map(([name, value]) => [name, value === '?' ? 'its own' : value]),
);

/**
 * `match` gives null when nothing is found, which could not be spread below.
 */
const namesIn = (file: string, name: RegExp) => readFileSync(file, 'utf8').match(name) ?? [];

test('the example names every setting that the code reads', () => {
  const read = [
    ...namesIn('platform/app/config.ts', /\bEXPO_PUBLIC_\w+/g),
    ...namesIn('app.config.ts', /\b(EXPO_PUBLIC|GOOGLE|UPDATES|BUILD)_[A-Z_]+/g),
  ];
  // Fails both ways: for a setting that the example lacks and for one that no code names any more.
  expect(Object.keys(example).toSorted()).toEqual([...new Set(read)].toSorted());
});

// The last value is the expected message, or undefined where the check must pass. Patterns from
// `:\n` to `$` prove that no other name is listed.
test.each([
  ['a copy with every "?" replaced', {}, undefined],
  ['the example as it is', example, /\nEXPO_PUBLIC_REDUX_PERSIST_KEY\n/],
  ['a needed value that is empty', { EXPO_PUBLIC_BASE_URL: '' }, /:\nEXPO_PUBLIC_BASE_URL$/],
  [
    "gaps that the bundler filled with the development build's values",
    { EXPO_PUBLIC_REDUX_PERSIST_KEY: 'development-only-key', EXPO_PUBLIC_LEGAL_PARTNERS: '[]' },
    /:\nEXPO_PUBLIC_REDUX_PERSIST_KEY$/,
  ],
  ['a line that was left out', { EXPO_PUBLIC_SENTRY_DSN: undefined }, /:\nEXPO_PUBLIC_SENTRY_DSN$/],
  ['a kind of build that nobody knows', { EXPO_PUBLIC_ENV: 'production' }, /not "production"/],
  ['no kind at all', { EXPO_PUBLIC_ENV: undefined }, /not "undefined"/],
  ['a build for tests', { EXPO_PUBLIC_ENV: 'dev', EXPO_PUBLIC_BASE_URL: '' }, undefined],
])('%s', (_, settings, refused) => {
  const check = expect(() => checkReleaseSettings({ ...release, ...settings }));
  if (refused) check.toThrow(refused);
  else check.not.toThrow();
});

test("a phone's project needs its own Firebase file and word about updates, a browser's build neither", () => {
  // Without a part the check is for "web" and skips both names. For iOS the Android file stays "?"
  // unnoticed, and "none" counts as an answer.
  const browser = { ...release, GOOGLE_SERVICES_JSON: '?', UPDATES_URL: '' };
  expect(() => checkReleaseSettings(browser)).not.toThrow();
  expect(() => checkReleaseSettings(browser, 'android')).toThrow(
    /:\nGOOGLE_SERVICES_JSON\nUPDATES_URL$/,
  );
  expect(() => checkReleaseSettings({ ...browser, UPDATES_URL: 'none' }, 'ios')).not.toThrow();
});
