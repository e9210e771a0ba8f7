import type { PageTable } from './PageTable';

export const directPages = {
  'directConnection/home': () => require('@/screens/direct/home/DirectHome').default,
  'directConnection/login': () => require('@/screens/direct/ways/ConnectWay').default,
  '/directConnection/bleConnection': () => require('@/screens/direct/bluetooth/BleConnection').default,
  '/directConnection/bleConnectionSearch': () => require('@/screens/direct/bluetooth/BleConnectionSearch').default,
  '/directConnection/ConnectionWayTips': () => require('@/screens/direct/ways/ConnectionWayTips').default,
  '/directConnection/BarcodeConnectWay': () => require('@/screens/direct/ways/BarcodeConnectWay').default,
  '/directConnection/scanDeviceForFilter': () => require('@/screens/devices/scanner/ScanDeviceForFilter').default,
  '/directConnection/userLogin': () => require('@/screens/direct/login/UserLogin').default,
  '/directConnection/wifiConnection': () => require('@/screens/direct/discovery/WifiConnection').default,
  'directConnection/paramSetting/basicControll': () => require('@/screens/direct/parameters/BasicControll').default,
  'directConnection/paramSetting/pageList': () => require('@/screens/parameters/PageList').default,
} satisfies PageTable;
