const { resolve } = require('node:path');

const aliases = { '^@/(.*)$': '<rootDir>/src/$1' };

/** The whole client with the files of one phone, above faked native modules. */
function phoneProject(platform) {
  const { watchPlugins, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  const [pattern] = Object.entries(preset.transform).find(([, [name]]) => name === 'babel-jest');
  const [, options] = preset.transform[pattern];
  return {
    ...preset,
    displayName: platform,
    rootDir: resolve(__dirname, '../..'),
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
    setupFiles: [
      ...preset.setupFiles,
      'react-native-gesture-handler/jestSetup.js',
      '<rootDir>/e2e/phone/fakes/install.ts',
    ],
    // Its hooks must be there before the first test, and imports wait here until they are used.
    setupFilesAfterEnv: ['@testing-library/react-native'],
    testMatch: ['<rootDir>/e2e/phone/*.test.tsx'],
  };
}

module.exports = { projects: ['ios', 'android'].map(phoneProject) };
