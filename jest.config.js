// Packages that ship untranspiled or native-only sources and so must go through Babel.
const transpiled = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-native-.*',
  'expo(nent)?',
  '@expo(nent)?',
  'expo-.*',
  '@expo-google-fonts',
  '@react-navigation',
  '@sentry',
  'react-native-.*',
  '@shopify/flash-list',
  '@appmetrica',
  '@formatjs',
  '@noble',
];

const preset = require('jest-expo/android/jest-preset.js');
const [babel, options] = preset.transform['\\.[jt]sx?$'];

module.exports = {
  preset: 'jest-expo/android',
  // Tests run what phones run: components and hooks compiled by the React compiler.
  transform: {
    ...preset.transform,
    '\\.[jt]sx?$': [babel, { ...options, caller: { ...options.caller, supportsReactCompiler: true } }],
  },
  // Without them Jest searches all of node_modules first.
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/tools'],
  setupFiles: ['<rootDir>/tools/jest/setup.js'],
  setupFilesAfterEnv: ['<rootDir>/tools/jest/setupAfterEnv.ts'],
  // Modules load when they are first used, which is inside a test, and slow on a busy machine.
  testTimeout: 60_000,
  // Workers keep what their tests have used: begun anew, they need a third less memory.
  workerIdleMemoryLimit: '1GB',
  testMatch: ['**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [`/node_modules/(?!(${transpiled.join('|')})/)`],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1', '^@test/(.*)$': '<rootDir>/tools/jest/$1' },
};
