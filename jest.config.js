const moduleNameMapper = {
  '^@/(.*)$': '<rootDir>/src/$1',
  '^@gameplay-sdk$': '<rootDir>/gameplay-sdk/index.ts',
  '^@rummy$': '<rootDir>/rummy/index.ts',
};

module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo/android',
      roots: ['<rootDir>/src', '<rootDir>/gameplay-sdk'],
      moduleNameMapper,
      setupFiles: ['<rootDir>/jest.setup.ts'],
    },
    {
      displayName: 'servers',
      testEnvironment: 'node',
      roots: ['<rootDir>/rummy', '<rootDir>/sandbox', '<rootDir>/scripts'],
      moduleNameMapper,
    },
  ],
};
