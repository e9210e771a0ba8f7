import type { PageTable } from '../PageTable';

export const v1SettingsPages = {
  '/pages/settings/addressSelect': () => require('@/v1/screens/settings/AddressSelectV1').default,
} satisfies PageTable;
