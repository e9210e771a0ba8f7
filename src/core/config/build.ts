import { appIds } from '@/theme/editions.json';

const appId = (process.env.EXPO_PUBLIC_APP_ID || Object.keys(appIds)[0]) as keyof typeof appIds;

/** What is fixed when an edition is built. Spelt out in full: the bundler replaces each name by its value. */
export const build = {
  APP_ID: appId,
  HEADER_KEY: appIds[appId],
  APP_NAME: process.env.EXPO_PUBLIC_APP_NAME || '',
  BUNDLE_ID: process.env.EXPO_PUBLIC_BUNDLE_ID || '',
  VERSION_NAME: process.env.EXPO_PUBLIC_VERSION_NAME || '1.0.0',
  VERSION_CODE: process.env.EXPO_PUBLIC_VERSION_CODE || '1',
  DEFAULT_LANGUAGE: process.env.EXPO_PUBLIC_DEFAULT_LANGUAGE || 'en',
  TEST_PACKAGE: process.env.EXPO_PUBLIC_TEST_PACKAGE || '',
} as const;
