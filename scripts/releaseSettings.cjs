const { readFileSync } = require('node:fs');
const { resolve } = require('node:path');
const { parseEnv } = require('node:util');

const read = (file) => readFileSync(resolve(__dirname, '..', file), 'utf8');

/** What a phone's project is made with, see `app.config.ts`. A store takes each number once. */
const PROJECT = {
  android: ['GOOGLE_SERVICES_JSON', 'BUILD_NUMBER'],
  ios: ['GOOGLE_SERVICE_INFO_PLIST', 'BUILD_NUMBER'],
};

/**
 * The bundler fills every gap with a setting of the development build, its key for the stored
 * sign-in among them. A release build fails instead. What it has none of it sets to an empty text.
 */
exports.checkReleaseSettings = (settings = process.env, project = undefined) => {
  if (settings.EXPO_PUBLIC_ENV !== 'prod') return;
  const development = parseEnv(read('.env'));
  const names = read('platform/app/config.ts').match(/\bEXPO_PUBLIC_\w+/g);
  const lacking = names.filter((name) =>
    development[name]
      ? [undefined, '', development[name]].includes(settings[name])
      : settings[name] === undefined,
  );
  if (project) lacking.push(...PROJECT[project].filter((name) => !settings[name]));
  if (lacking.length > 0) {
    throw new Error(`A release build needs its own values for:\n${lacking.join('\n')}`);
  }
};
