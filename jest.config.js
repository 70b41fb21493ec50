// Sets what the app is compiled with, before the first test starts.
require('./babel.config');
const expoPreset = require('jest-expo/android/jest-preset');

const moduleNameMapper = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@gameplay-sdk$': '<rootDir>/gameplay-sdk/index.ts',
  '^@money$': '<rootDir>/money/index.ts',
  '^@rummy$': '<rootDir>/rummy/index.ts',
};

// On a phone these packages resolve to modules, which have to be translated for the tests.
const transformIgnorePatterns = expoPreset.transformIgnorePatterns.map((pattern) =>
  pattern.replace('(?!(', '(?!(react-redux|@reduxjs|redux|reselect|immer|'),
);

module.exports = {
  // A busy machine may take its time; a test fails for what never comes.
  testTimeout: 120_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src', '<rootDir>/gameplay-sdk'],
      moduleNameMapper,
      transformIgnorePatterns,
      testEnvironment: '<rootDir>/jest.environment.js',
      setupFiles: ['<rootDir>/jest.setup.ts'],
    },
    {
      displayName: 'servers',
      testEnvironment: 'node',
      roots: ['<rootDir>/money', '<rootDir>/rummy', '<rootDir>/sandbox', '<rootDir>/scripts'],
      moduleNameMapper,
    },
  ],
};
