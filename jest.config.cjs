const { availableParallelism, totalmem } = require('node:os');

// Each of its processes grows to one GB; the machine needs some for itself.
const roomFor = Math.floor(totalmem() / 2 ** 30) - 3;

const packages = [
  '((jest-)?react-native|@react-native(-community)?)',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@fontsource/.*',
  '@react-navigation/.*',
  '@reduxjs/.*',
  'react-redux',
  'immer',
  'hono',
  '@noble/.*',
  'test-renderer',
  'lucide-react-native',
  'firebase',
  '@firebase/.*',
].join('|');

const SCRIPTS = '\\.[jt]sx?$';
const [babel, options] = require('jest-expo/android/jest-preset.js').transform[SCRIPTS];

module.exports = {
  maxWorkers: Math.max(1, Math.min(availableParallelism() - 1, roomFor)),
  preset: 'jest-expo/android',
  transform: {
    [SCRIPTS]: [
      babel,
      {
        ...options,
        // Components keep what they have drawn as they do in the app, where the compiler sees to it.
        caller: { ...options.caller, supportsReactCompiler: true },
        // A file that loads when it is needed is another module here, too.
        plugins: ['@babel/plugin-transform-dynamic-import'],
      },
    ],
    // The browser's fonts; the preset knows the phone's.
    '\\.woff2$': 'jest-expo/src/preset/assetFileTransformer.js',
  },
  setupFiles: ['<rootDir>/testing/settings.ts'],
  setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
  resolver: '<rootDir>/testing/resolver.cjs',
  // The package's other build has a file type that jest doesn't translate.
  moduleNameMapper: {
    '^lucide-react-native/icons/(.*)$':
      '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${packages}))`],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/android/', '/ios/'],
  // The phone projects that the builds make have copies of `package.json`.
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  // The first test of a file also loads the app, on a new machine without any cache.
  testTimeout: 120_000,
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
};
