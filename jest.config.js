// A zone whose clocks change twice a year, so that tests see what that does.
process.env.TZ = 'Europe/Berlin';

const aliases = { '^@/(.*)$': '<rootDir>/src/$1' };

module.exports = {
  // On a new clone the first test of a file waits for everything it imports to be compiled.
  testTimeout: 60_000,
  projects: [
    {
      displayName: 'logic',
      testMatch: ['<rootDir>/{src,simulator,tools}/**/*.test.ts'],
      testEnvironment: 'node',
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
      // There is no phone to keep anything.
      moduleNameMapper: { '^@/platform/(keyValueStorage|secureStorage)$': '<rootDir>/src/platform/$1.web', ...aliases },
      transform: {
        '\\.[jt]sx?$': ['babel-jest', { caller: { name: 'metro', platform: 'ios' }, presets: ['babel-preset-expo'] }],
      },
    },
    {
      displayName: 'components',
      preset: 'jest-expo',
      transformIgnorePatterns: [],
      moduleNameMapper: aliases,
      resolver: 'react-native-worklets/jest/resolver.js',
      setupFiles: [
        ...require('jest-expo/jest-preset').setupFiles,
        'react-native-gesture-handler/jestSetup.js',
        './tools/jestSetup.ts',
      ],
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
    },
  ],
};
