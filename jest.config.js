const compiledFor = require('./testing/compiledFor');

// A phone far from Hong Kong exposes every use of its own clock.
process.env.TZ = 'America/New_York';

const UNTRANSPILED = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  '@?expo',
  '@apollo',
  '@noble',
  '@reduxjs',
  'immer',
  'react-redux',
  'redux',
  'reselect',
  'standard-navigation',
];

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-reanimated/jest/resolver.js',
  roots: ['<rootDir>/src', '<rootDir>/testing'],
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/testing/phone.ts'],
  setupFilesAfterEnv: ['<rootDir>/testing/setup.ts'],
  testEnvironment: '<rootDir>/testing/environment.js',
  moduleNameMapper: {
    '^#/(.*)$': '<rootDir>/src/$1',
    '^#testing/(.*)$': '<rootDir>/testing/$1',
    // Its sources, as the bundler takes them. Its compiled form has lost the types that describe the native view.
    '^react-native-pdf-renderer$': 'react-native-pdf-renderer/src',
    installUIRuntimeBindings$: '<rootDir>/testing/uiRuntimeBindings.ts',
  },
  transform: compiledFor('ios'),
  transformIgnorePatterns: [`node_modules/(?!(${UNTRANSPILED.join('|')}))`],
  testTimeout: 120_000,
  maxWorkers: '50%',
  // On a busy machine a worker needs more than the default half second to end, and would be reported as a leak.
  workerGracefulExitTimeout: 10_000,
};
