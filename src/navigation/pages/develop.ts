import type { PageTable } from './PageTable';

/** Pages for developers. The bundler leaves them out of all but test builds. */
export const developPages: PageTable =
  process.env.EXPO_PUBLIC_TEST_PACKAGE === 'true'
    ? {
        'develop/developPage': () => require('@/screens/direct/develop/DevelopPage').default,
        'directConnection/login_http': () => require('@/screens/direct/develop/HttpLoginTest').default,
        'directConnection/firmwareUpdate': () => require('@/screens/direct/develop/LocalFirmwareTest').default,
      }
    : {};
