const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withAppDelegate, withDangerousMod } = require('expo/config-plugins');
const { checkReleaseSettings } = require('./releaseSettings.cjs');

const LAUNCH = /^( *)return super\.application\(\w+, didFinishLaunchingWithOptions/m;

/** Firebase's own plugin knows only the project's older form, where this call stood elsewhere. */
function startFirebase(source) {
  if (source.includes('FirebaseApp.configure()')) return source;
  if (!LAUNCH.test(source)) throw new Error('AppDelegate.swift has no place to start Firebase in');
  return source.replace(LAUNCH, '$1FirebaseApp.configure()\n$&');
}

/** What the generated phone projects need and no library's plugin does. */
module.exports = (config) => {
  for (const platform of ['android', 'ios']) {
    withDangerousMod(config, [
      platform,
      (project) => {
        checkReleaseSettings(process.env, platform);
        if (process.env.EXPO_PUBLIC_ENV === 'prod') {
          writeFileSync(join(project.modRequest.platformProjectRoot, 'of-release'), '');
        }
        return project;
      },
    ]);
  }
  if (!config.ios?.googleServicesFile) return config;
  return withAppDelegate(config, (project) => {
    project.modResults.contents = startFirebase(project.modResults.contents);
    return project;
  });
};
