import {
  cpSync,
  existsSync,
  mkdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { join, resolve } from 'node:path';
import { type Outcome, run } from './run.ts';

/** Firebase's files as its console gives them, of an app that doesn't exist. */
const FILES = {
  'google-services.json': '{ "project_info": { "project_id": "made-up" } }',
  'GoogleService-Info.plist': `<plist version="1.0"><dict>
    <key>REVERSED_CLIENT_ID</key><string>com.googleusercontent.apps.made-up</string>
  </dict></plist>`,
};
const NAMED = {
  GOOGLE_SERVICES_JSON: 'google-services.json',
  GOOGLE_SERVICE_INFO_PLIST: 'GoogleService-Info.plist',
  EXPO_PUBLIC_APP_STORE_URL: 'https://store.example/id/app/vorna/id1234567890',
};
const NOT_NAMED = { GOOGLE_SERVICES_JSON: '', GOOGLE_SERVICE_INFO_PLIST: '' };

type Setting = [file: string, text: RegExp];

const GRADLE = 'android/app/build.gradle';
const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const INFO = 'ios/VornaUMKM/Info.plist';
const DELEGATE = 'ios/VornaUMKM/AppDelegate.swift';

const ALWAYS: Setting[] = [
  [GRADLE, /versionCode 42\b/],
  ['android/app/src/debug/AndroidManifest.xml', /usesCleartextTraffic="true"/],
  [INFO, /<key>CFBundleVersion<\/key>\s*<string>42</],
  [INFO, /<string>remote-notification</],
  // In which language iOS shows its own parts, such as the camera's buttons.
  [INFO, /<key>CFBundleDevelopmentRegion<\/key>\s*<string>id</],
  // Without these iOS ends the app when a page inside it saves a picture or records a video.
  [INFO, /<key>NSPhotoLibraryAddUsageDescription<\/key>\s*<string>Untuk /],
  [INFO, /<key>NSMicrophoneUsageDescription<\/key>\s*<string>Untuk /],
  [MANIFEST, /RECORD_AUDIO" tools:node="remove"/],
  [MANIFEST, /large_notification_icon/],
  // Without it a message shows a blank disc in the status bar.
  [MANIFEST, /messaging.default_notification_icon/],
  ['ios/Podfile.properties.json', /"ios.useFrameworks": "dynamic"/],
  ['ios/Podfile', /\$RNGoogleSigninDependencyManager = 'spm'/],
];
const NEVER: Setting[] = [
  // Debug builds have a manifest of their own, whose settings no release gets.
  [MANIFEST, /usesCleartextTraffic/],
  // What a library says when nobody tells it what a permission is for.
  [INFO, /Allow \$\(PRODUCT_NAME\)/],
];
const WITH_FILES: Setting[] = [
  ['android/app/google-services.json', /made-up/],
  [GRADLE, /apply plugin: 'com.google.gms.google-services'/],
  [GRADLE, /apply plugin: 'com.google.firebase.crashlytics'/],
  ['ios/VornaUMKM/GoogleService-Info.plist', /made-up/],
  ['ios/VornaUMKM.xcodeproj/project.pbxproj', /GoogleService-Info.plist in Resources/],
  [INFO, /com.googleusercontent.apps.made-up/],
  // Without them no iPhone learns of a newer version.
  [INFO, /<key>AppStoreID<\/key>\s*<string>1234567890</],
  [INFO, /<key>AppStoreCountry<\/key>\s*<string>id</],
  [DELEGATE, /import FirebaseCore/],
  [DELEGATE, /FirebaseApp.configure\(\)\s+return super.application/],
];

/** The projects are made in folders of their own, so that none is left in the tree. */
async function generate(name: string, env: Record<string, string>) {
  const folder = resolve('dist/projects', name);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const file of ['app.json', 'app.config.ts', 'package.json', 'index.ts', '.env']) {
    cpSync(file, join(folder, file));
  }
  for (const shared of ['node_modules', 'scripts', 'src']) {
    symlinkSync(resolve(shared), join(folder, shared));
  }
  for (const [file, text] of Object.entries(FILES)) writeFileSync(join(folder, file), text);
  const made = await run('expo', ['prebuild', '--no-install'], { folder, env });
  const has = ([file, text]: Setting) =>
    existsSync(join(folder, file)) && text.test(readFileSync(join(folder, file), 'utf8'));
  return { ...made, has };
}

type Project = Awaited<ReturnType<typeof generate>>;

/** Says which settings a project lacks, and which it must not have. */
function compare({ ok, output, has }: Project, wanted: Setting[], unwanted: Setting[]) {
  if (!ok) return [output];
  return [
    ...wanted.filter((setting) => !has(setting)).map((setting) => `lacks ${setting.join(': ')}`),
    ...unwanted.filter(has).map((setting) => `must not have ${setting.join(': ')}`),
  ];
}

/** Makes the Android and the iOS project, with and without Firebase's files, and looks into them. */
export async function checkNativeProjects(): Promise<Outcome> {
  const [full, bare, release] = await Promise.all([
    generate('full', { BUILD_NUMBER: '42', ...NAMED }),
    generate('bare', { BUILD_NUMBER: '42', ...NOT_NAMED }),
    generate('release', { EXPO_PUBLIC_ENV: 'prod', ...NOT_NAMED }),
  ]);
  const faults = [
    ...compare(full, [...ALWAYS, ...WITH_FILES], NEVER),
    ...compare(bare, ALWAYS, [...NEVER, ...WITH_FILES]),
  ];
  if (release.ok || !release.output.includes('GOOGLE_SERVICES_JSON')) {
    faults.push(`A release without Firebase's files isn't refused:\n${release.output}`);
  }
  return { ok: faults.length === 0, output: faults.join('\n') };
}

if (import.meta.main) {
  const { ok, output } = await checkNativeProjects();
  console.log(output || 'Both projects hold their settings.');
  process.exitCode = ok ? 0 : 1;
}
