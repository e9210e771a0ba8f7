// A zone whose clocks change twice a year, so that tests see what that does.
process.env.TZ = 'Europe/Berlin';

const aliases = { '^@/(.*)$': '<rootDir>/src/$1' };

/** The whole client with the files of one phone, above faked native modules. */
function phoneProject(platform) {
  const { watchPlugins, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  const [pattern] = Object.entries(preset.transform).find(([, [name]]) => name === 'babel-jest');
  const [, options] = preset.transform[pattern];
  return {
    ...preset,
    displayName: platform,
    transform: {
      ...preset.transform,
      [pattern]: ['babel-jest', { ...options, presets: [['babel-preset-expo', { lazyImports: true }]] }],
    },
    // Of the packages only those need compiling that come as they were written; the others are ready to run.
    transformIgnorePatterns: [
      '/node_modules/(?!.*esm|(jest-|lottie-)?react-native|@react-native|expo|@expo/|@react-navigation/).*\\.c?js$',
    ],
    moduleNameMapper: { ...preset.moduleNameMapper, ...aliases },
    resolver: 'react-native-worklets/jest/resolver.js',
    setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup.js', './e2e/phone/fakes/install.ts'],
    // Its hooks must be there before the first test, and imports wait here until they are used.
    setupFilesAfterEnv: ['@testing-library/react-native'],
    testMatch: ['<rootDir>/e2e/phone/*.test.tsx'],
  };
}

module.exports = {
  // On a new clone the first test of a file waits for everything it imports to be compiled.
  testTimeout: 60_000,
  projects: [
    {
      displayName: 'logic',
      testMatch: ['<rootDir>/{src,simulator,tools}/**/*.test.ts'],
      testEnvironment: 'node',
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
      moduleNameMapper: aliases,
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
    phoneProject('ios'),
    phoneProject('android'),
  ],
};
