import { isGen2Device } from '../../identity/isGen2Device';
import { gridInverter, hasBattery, storageInverter, threePhase } from '../deviceConditions';
import { choice, keysAfter, number, options, pageLink, toggle } from '../settingBuilders';
import { is, since, version } from '../settingConditions';
import type { SettingTable } from '../settingTypes';
import { getBatteryModelList } from './getBatteryModelList';

const text = keysAfter('directConnection.basicParams.');

/** Grid connection, battery model and the limits of its charge. */
export const batterySettings = {
  joinNetType: choice(
    'directConnection.index.gridType',
    options([0, 'directConnection.index.Wye'], [1, 'directConnection.index.Delta']),
    [gridInverter, threePhase],
  ),
  batteryMode: pageLink('inverter.batteryId', '/screens/paramsController/pageList', [storageInverter], {
    options: ({ sn }) => getBatteryModelList(sn),
  }),
  jointProtect: toggle(text('jointSOCProtect'), [hasBattery, storageInverter]),
  joinStopSOC: number(({ sn }) => text(isGen2Device(sn) ? 'joinStop' : 'joinStopSOC'), '[10.0, 90.0]', '%', 10, [
    hasBattery,
    is('jointProtect', 1),
    storageInverter,
  ]),
  leaveSOCProtect: toggle(text('leaveSOCProtect'), [hasBattery, storageInverter]),
  leaveStopSOC: number(({ sn }) => text(isGen2Device(sn) ? 'leaveStop' : 'leaveStopSOC'), '[10.0, 90.0]', '%', 10, [
    hasBattery,
    is('leaveSOCProtect', 1),
    storageInverter,
  ]),
  chargedEndSoc: number('toU.chargingEndSoc', '[0.0, 100.0]', '%', 10, [
    hasBattery,
    version('arm >= 3.15'),
    storageInverter,
  ]),
  antiRefluxSelect: choice(
    'directConnection.antiReflux.device',
    options([1, 'directConnection.antiReflux.CT'], [2, 'directConnection.antiReflux.meter']),
    since('limitDevice'),
  ),
} satisfies SettingTable;
