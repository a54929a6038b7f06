module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,lint,sandbox,scripts}/**/*.test.{ts,tsx}'],
  resolver: 'react-native-worklets/jest/resolver.js',
  // Nearly every package is published as modules that Jest cannot read as they are.
  transformIgnorePatterns: ['/node_modules/(react-native-reanimated|react-native-worklets)/plugin/', '/node_modules/@react-native/babel-preset/'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.after.js'],
  // With a cold cache the first test of a file also waits for its modules to be compiled.
  testTimeout: 30_000,
  moduleNameMapper: {
    '^@/platform/(storage|secrets)$': '<rootDir>/src/platform/$1.memory.ts',
    // The outside services' stand-ins: they keep what they were told, and tests speak for them.
    '^@/platform/outside/(?!standIn)(\\w+)$': '<rootDir>/src/platform/outside/$1.web.ts',
    '^@/(.*)$': '<rootDir>/src/$1',
  },
};
