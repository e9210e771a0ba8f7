import type { PageTable } from './PageTable';

export const directPages = {
  'directConnection/home': () => require('@/screens/direct/home/DirectHome').default,
  '/directConnection/userLogin': () => require('@/screens/direct/login/UserLogin').default,
  '/directConnection/wifiConnection': () => require('@/screens/direct/discovery/WifiConnection').default,
  'directConnection/paramSetting/basicControll': () => require('@/screens/direct/parameters/BasicControll').default,
  'directConnection/paramSetting/pageList': () => require('@/screens/parameters/PageList').default,
} satisfies PageTable;
