const preset = require('jest-expo/android/jest-preset');

/** Packages that come as ES modules only, beside those that the preset knows. */
const ES_MODULES = '@noble/hashes|micro-rsa-dsa-dh';

/** Component and unit tests run as the phone does: the Android preset. */
module.exports = {
  preset: 'jest-expo/android',
  // Animations run in plain JavaScript here; their native part isn't there.
  resolver: 'react-native-worklets/jest/resolver',
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    // Their form for phones is an ES module, which Jest doesn't read.
    '^(immer|react-redux)$': '<rootDir>/node_modules/$1/dist/cjs/index.js',
  },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${ES_MODULES}|`),
  ),
  setupFiles: ['<rootDir>/tools/jest/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/tools/jest/load-components.ts'],
  // A test waits for no clock, but the first one of a file loads half the app, on a busy machine too.
  testTimeout: 20_000,
  testMatch: ['**/*.test.ts', '**/*.test.tsx'],
  testPathIgnorePatterns: ['/node_modules/', '/dist/', '/.cache/'],
  modulePathIgnorePatterns: ['<rootDir>/dist/', '<rootDir>/.cache/'],
};
