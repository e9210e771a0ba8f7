import { navigate } from '@/core/navigation/rootNavigation';
import { testDevices } from './testDevices';

const { storageInverter: sn, gridInverter, charger, datalogger } = testDevices;
const chargerParams = {
  sn: charger,
  dataLoggerFlag: datalogger,
  categoryKey: 'chargingParams',
  routeName: 'directConnection.params.advanced',
} as const;
const stick = { device: { id: sn, deviceType: 'type', name: sn }, stationId: sn, from: 'owner/device' as const };

/** Pages that are tried often, with what they need to open. */
export const shortcuts: [title: string, open: () => void][] = [
  ['CT检测', () => navigate('/screens/paramsController/ctCheck', { sn })],
  ['引导页', () => navigate('systemBoot', { step: 1, isOwner: false })],
  ['参数设置', () => navigate('/screens/paramsController/index', { sn: gridInverter })],
  ['充电桩', () => navigate('charging', { screen: '/charging/home', params: chargerParams })],
  ['充电桩时间组', () => navigate('/charging/timecontrol', chargerParams)],
  ['专业参数导出', () => navigate('/station/device/history-export', { sn: datalogger })],
  ['二代通信棒', () => navigate('/station/device/captureRodsWiFiSetting', stick)],
  ['动态电价', () => navigate('/screens/paramsController/IntelligentMode/StepByStep', { sn, showAllStep: false })],
  ['收益详情', () => navigate('RevenueDetail', { sn, date: '2025-01-01', dateType: 'day' })],
];
