/*
 * Tells for the direct connection pages who opens them and with which params. VisitsOf ties the
 * keys to directPages, so leaving out one of its routes, or params that a route requires, is a
 * type error. The pages for connecting and logging in are visited by nobody, that is without an
 * account, while the home and setting pages need the visitor atInverter.
 */
import type { directPages } from '../../src/navigation/pages/direct';
import { serials } from './serials';
import type { VisitsOf } from './VisitsOf';

/**
 * Has a name but no sn, and the name is the serial itself. The progress page and both captureRods
 * pages get this same object.
 */
const device = { name: serials.hybrid };

/**
 * A leading slash is part of a route's name and both spellings occur, so keys must be copied
 * exactly. On the pages with options, the value in defaultValue is also in the list: 16 and 257.
 */
export const directVisits: VisitsOf<typeof directPages> = {
  'directConnection/home': { as: 'atInverter', params: { from: 'bluetooth' } },
  'directConnection/login': { as: 'nobody' },
  '/directConnection/bleConnection': { as: 'nobody' },
  '/directConnection/bleConnectionSearch': { as: 'nobody' },
  '/directConnection/ConnectionWayTips': { as: 'nobody' },
  '/directConnection/BarcodeConnectWay': { as: 'nobody' },
  '/directConnection/scanDeviceForFilter': { as: 'nobody' },
  '/directConnection/userLogin': { as: 'nobody', params: { from: 'wifi' } },
  '/directConnection/wifiConnection': { as: 'nobody' },
  'directConnection/quickSetting': { as: 'atInverter' },
  'directConnection/params': { as: 'atInverter' },
  'directConnection/setting': { as: 'atInverter' },
  'directConnection/wifiSetting': { as: 'atInverter' },
  'directConnection/netSetting': { as: 'atInverter' },
  'directConnection/netSetting/progress': { as: 'atInverter', params: { device } },
  '/directConnection/captureRodsWiFiSetting': { as: 'atInverter', params: { device, isFromDirect: true } },
  '/directConnection/captureRodsLanSetting': { as: 'atInverter', params: { device, isFromDirect: true } },
  '/directConnection/batterySelect': { as: 'atInverter' },
  'directConnection/quickSetting/stepByStep': { as: 'atInverter' },
  'directConnection/paramSetting/basicControll': { as: 'atInverter' },
  'directConnection/paramSetting/pageList': {
    as: 'atInverter',
    params: {
      sn: serials.hybrid,
      title: 'Grid code',
      defaultValue: { value: 16 },
      options: [{ value: 16, text: 'EN50549' }],
    },
  },
  'directConnection/paramSetting/workModel': {
    as: 'atInverter',
    params: {
      sn: serials.hybrid,
      title: 'Work mode',
      defaultValue: { value: 257 },
      options: [{ value: 257, text: 'directConnection.quickSetting.generalMode' }],
    },
  },
  'directConnection/dgRealTimeInfo': { as: 'atInverter' },
  'directConnection/dgSetting': { as: 'atInverter' },
  'directConnection/chargeManager': { as: 'atInverter' },
  'directConnection/chargeManager/edit': { as: 'atInverter', params: { number: 1 } },
  'directConnection/paramSetting/ownerControll': { as: 'atInverter' },
  'directConnection/paramSetting/powerControll': { as: 'atInverter' },
  'directConnection/paramSetting/gridControll': { as: 'atInverter' },
  'directConnection/paramSetting/featureControll': { as: 'atInverter' },
  'directConnection/paramSetting/deviceControll': { as: 'atInverter' },
};
