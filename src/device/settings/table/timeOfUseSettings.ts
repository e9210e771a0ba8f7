import { powerRange } from '../exportLimit';
import { choice, label, number, pageLink, toggle } from '../settingBuilders';
import { is } from '../settingConditions';
import type { SettingOption, SettingTable } from '../settingTypes';

const modes: readonly SettingOption[] = [
  { value: 1025, text: 'directConnection.quickSetting.generalMode', color: '#81ABFF' },
  { value: 1026, text: 'toU.batteryCharging', color: '#EBE574' },
  { value: 1027, text: 'toU.batteryForceCharge', color: '#FF7B7B' },
  { value: 1028, text: 'toU.peakShift', color: '#CF93FF' },
  { value: 1029, text: 'toU.feedIn', color: '#91EC7C' },
  { value: 1030, text: 'toU.batteryDischarge', color: '#9CF1F9' },
];

const charging = [is('toUWorkMode', [1026, 1027])];
const discharging = [is('toUWorkMode', 1030)];

/** One slot of a time-of-use plan. What its parameters 3 to 5 mean depends on the work mode. */
export const timeOfUseSettings = {
  timeRange: pageLink('start.time.frame', '/screens/paramsController/toUManager/timeRange'),
  toUEndTime: { type: 'rangePage', title: label('') },
  toUWorkMode: choice('inverter.workMode', modes),
  toUUpPower: number(
    'inverter.upPowerPct',
    ({ sn, ratedPower }) => powerRange(sn, ratedPower, 3),
    'kW',
    1000,
    [is('toUWorkMode', [1025, 1026, 1027, 1028, 1029, 1030])],
    { submitSettingCode: 'toUUpPower' },
  ),
  toUPowerChargeLimit: number('toU.powerChargeLimit', '[0.0, 500.0]', 'kW', 10, charging, {
    submitSettingCode: 'toUParameter3',
  }),
  toUOutputTargetPower: number('toU.outputTargetPower', '[0.0, 550.0]', 'kW', 10, discharging, {
    submitSettingCode: 'toUParameter3',
  }),
  toUChargingEndSoc: number('toU.chargingEndSoc', '[10.0, 100.0]', '%', 10, charging, {
    submitSettingCode: 'toUParameter4',
  }),
  toUDischargeEndSoc: number('toU.dischargeEndSoc', '[10.0, 100.0]', '%', 10, discharging, {
    submitSettingCode: 'toUParameter4',
  }),
  toUPVForbidden: toggle('toU.PVForbidden', [is('toUWorkMode', 1026)], { submitSettingCode: 'toUParameter5' }),
} satisfies SettingTable;
