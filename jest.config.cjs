const packages = [
  '((jest-)?react-native|@react-native(-community)?)',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@react-navigation/.*',
  '@reduxjs/.*',
  'react-redux',
  'immer',
  'hono',
  '@noble/.*',
  'test-renderer',
  'lucide-react-native',
].join('|');

module.exports = {
  preset: 'jest-expo/android',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
  resolver: '<rootDir>/testing/resolver.cjs',
  transformIgnorePatterns: [`/node_modules/(?!(${packages}))`],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/android/', '/ios/'],
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
};
