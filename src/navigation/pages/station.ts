import type { PageTable } from './PageTable';

export const stationPages = {
  '/device/history': () => require('@/screens/devices/history/DeviceHistory').default,
  '/charging/device': () => require('@/screens/devices/history/DeviceHistory').default,
  '/deviceDg/history-dg': () => require('@/screens/devices/history/GeneratorHistory').default,
  '/device/real-time': () => require('@/screens/devices/live/DeviceRealTimeView').default,
  '/device/base': () => require('@/screens/devices/live/DeviceBase').default,
  '/deviceDg/real-time-dg': () => require('@/screens/devices/live/DgRealTime').default,
  '/station/device/replaceDetail': () => require('@/screens/devices/live/ReplaceDetail').default,
  '/station/device/captureRodsBase': () => require('@/screens/devices/live/CaptureRodsBase').default,
  '/station/device/history-export': () => require('@/screens/devices/history/HistoryExport').default,
  '/station/device/scanDevice': () => require('@/screens/devices/scanner/QrCode').default,
  '/station/device/add': () => require('@/screens/devices/adding/AddEquipment').default,
  '/station/device/addList': () => require('@/screens/devices/adding/AddSuccessEquipList').default,
  '/station/device/editDeviceName': () => require('@/screens/devices/adding/EditDeviceName').default,
  '/station/device/swap': () => require('@/screens/devices/adding/DeviceSwap').default,
  '/station/device/edit': () => require('@/screens/devices/adding/DeviceEdit').default,
  '/station/device/selectDeviceType': () => require('@/screens/devices/adding/SelectDeviceType').default,
  '/station/device/addDg': () => require('@/screens/devices/adding/AddDieselGenerator').default,
  '/station/device/barCodeScanner': () => require('@/screens/devices/scanner/FieldCodeScanner').default,
  '/device/warning': () => require('@/screens/alarms/AlarmList').default,
  '/charging/warn': () => require('@/screens/alarms/ChargingWarn').default,
} satisfies PageTable;
