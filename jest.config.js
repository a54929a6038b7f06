const modules = {
  '^@/platform/(storage|secrets|liveChannel)$': '<rootDir>/src/platform/$1.memory.ts',
  // The outside services' stand-ins: they keep what they were told, and tests speak for them.
  '^@/platform/outside/(?!standIn)(\\w+)$': '<rootDir>/src/platform/outside/$1.web.ts',
  '^@/(.*)$': '<rootDir>/src/$1',
};

/** `*.test.ts`: rules, which need nothing of a phone, in plain Node. */
const rules = {
  displayName: 'rules',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/{src,lint,sandbox,scripts}/**/*.test.ts'],
  globals: { __DEV__: true },
  transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
  moduleNameMapper: { '^(react-native|expo|@expo|@react-native|@react-navigation)([-/](?!virtual/).*)?$': '<rootDir>/scripts/noPhone.js', ...modules },
};

/** `*.test.tsx`: whatever uses the store or draws something, with the phone's libraries. */
const app = {
  displayName: 'app',
  preset: 'jest-expo',
  testMatch: ['<rootDir>/src/**/*.test.tsx'],
  resolver: 'react-native-worklets/jest/resolver.js',
  // Nearly every package is published as modules that Jest cannot read as they are.
  transformIgnorePatterns: ['/node_modules/(react-native-reanimated|react-native-worklets)/plugin/', '/node_modules/@react-native/babel-preset/'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.after.js'],
  moduleNameMapper: modules,
};

module.exports = {
  projects: [rules, app],
  maxWorkers: process.env.WORKERS ?? '50%',
  // With a cold cache the first test of a file also waits for its modules to be compiled.
  testTimeout: 30_000,
};
