const { readFileSync } = require('node:fs');
const { resolve } = require('node:path');
const { parseEnv } = require('node:util');

const read = (file) => parseEnv(readFileSync(resolve(__dirname, '..', file), 'utf8'));

/** What a phone's project needs beside the settings of the app's code: all but the other's file. */
const OTHERS_FILE = { android: 'GOOGLE_SERVICE_INFO_PLIST', ios: 'GOOGLE_SERVICES_JSON' };

/**
 * A release has every setting of `.env.production.example`, with a value of its own for each "?".
 * The bundler would fill a gap with a setting of the development build, its key for the stored
 * sign-in among them. Those without "EXPO_PUBLIC_" are for the project of a phone, `part`.
 */
exports.checkReleaseSettings = (settings = process.env, part = 'web') => {
  const { EXPO_PUBLIC_ENV: kind } = settings;
  if (kind === 'dev') return;
  if (kind !== 'prod') {
    throw new Error(`EXPO_PUBLIC_ENV is "prod" in a release and "dev" in all else, not "${kind}"`);
  }
  const development = read('.env');
  const lacking = Object.entries(read('.env.production.example'))
    .filter(
      ([name]) =>
        name.startsWith('EXPO_PUBLIC_') || (part in OTHERS_FILE && name !== OTHERS_FILE[part]),
    )
    .filter(([name, example]) => {
      const value = settings[name];
      if (example === '?' && !value) return true;
      return value === undefined || value === '?' || (value !== '' && value === development[name]);
    });
  if (lacking.length > 0) {
    const names = lacking.map(([name]) => name).join('\n');
    throw new Error(`A release needs its own values in .env.production.local for:\n${names}`);
  }
};
