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
  'directConnection/quickSetting': () => require('@/screens/direct/firmware/QuickSettingUpgrade').default,
  'directConnection/setting': () => require('@/screens/direct/parameters/DirectSettingMenu').default,
  'directConnection/quickSetting/stepByStep': () =>
    require('@/screens/direct/quickSetting/QuickSettingStepByStep').default,
  'directConnection/paramSetting/basicControll': () => require('@/screens/direct/parameters/BasicControll').default,
  'directConnection/paramSetting/pageList': () => require('@/screens/parameters/PageList').default,
  'directConnection/paramSetting/ownerControll': () => require('@/screens/direct/parameters/OwnerControll').default,
  'directConnection/paramSetting/powerControll': () => require('@/screens/direct/parameters/PowerControll').default,
  'directConnection/paramSetting/gridControll': () => require('@/screens/direct/parameters/GridControll').default,
  'directConnection/paramSetting/featureControll': () => require('@/screens/direct/parameters/FeatureControll').default,
  'directConnection/paramSetting/deviceControll': () => require('@/screens/direct/parameters/DeviceControll').default,
  'directConnection/paramSetting/workModel': () => require('@/screens/parameters/WorkModel').default,
  'directConnection/dgRealTimeInfo': () => require('@/screens/direct/generator/DirectDgRealTime').default,
  'directConnection/dgSetting': () => require('@/screens/direct/generator/DirectDgSetting').default,
  'directConnection/chargeManager': () => require('@/screens/direct/parameters/DirectChargeManager').default,
  'directConnection/chargeManager/edit': () => require('@/screens/direct/parameters/DirectChargeManagerEdit').default,
} satisfies PageTable;
