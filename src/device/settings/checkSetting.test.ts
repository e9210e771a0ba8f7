import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { type DirectSettingCode, settingMap as directSettings } from '../directSettings/settingMap';
import { checkSetting } from './checkSetting';
import { customSwitchWord } from './customSwitchWord';
import { type CloudSettingCode, settingMap as cloudSettings } from './settingMap';
import { settingTexts } from './settingTexts';
import type { SettingContext } from './settingTypes';
import { toRegister } from './toRegister';
import { toShown } from './toShown';

type Device = Partial<SettingContext>;

const contextOf = (values: Record<string, string | number>, device: Device): SettingContext => ({
  sn: 'A110240000130041',
  link: 'cloud',
  deviceType: InverterTypeEnum.STORAGE_INVERTER,
  deviceRole: 0,
  ratedPower: 10,
  arm: 6,
  dsp: 4,
  current: (code) => values[code],
  read: (code) => values[code],
  ...device,
});

const range = 'directConnection.basicParams.range';
const limits = 'AIMode.gridPowerConflict';
const runTimes = 'OnceRunTimeMinMode3.OnedayRunTimeMaxMode3';

test.each<[CloudSettingCode, string, Record<string, string | number>, Device, string[] | undefined]>([
  ['upPowerPct', '-1.0', {}, {}, undefined],
  ['upPowerPct', '-1.1', {}, {}, [range, ': [-1.0, 50.0]']],
  ['upPowerPct', '-0.1', {}, { sn: '5110240000130041' }, [range, ': [0.0, 10.0]']],
  ['upPowerPct', '-5.1', { compensate: 1, powerFromGrid: '5.0' }, { ratedPower: 100 }, [limits]],
  ['upPowerPct', '-5,0', { compensate: 1, powerFromGrid: '5.0' }, { ratedPower: 100 }, undefined],
  ['upPowerPct', '-5.1', { compensate: 0, powerFromGrid: '5.0' }, { ratedPower: 100 }, undefined],
  ['powerFromGrid', '0', { antiRefluxState: 1, upPowerPct: '-5.0' }, {}, [limits]],
  ['powerFromGrid', '0', { antiRefluxState: 1, upPowerPct: '-5,0' }, {}, [limits]],
  ['powerFromGrid', '0', { antiRefluxState: 0, upPowerPct: '-5.0' }, {}, undefined],
  ['powerFromGrid', '', {}, {}, [range, ': [0.0, 650.0]']],
  ['OnceRunTimeMinMode3', '30', { OnedayRunTimeMaxMode3: 30 }, {}, [runTimes]],
  ['OnceRunTimeMinMode3', '30', { OnedayRunTimeMaxMode3: 31 }, {}, undefined],
  ['OnedayRunTimeMaxMode3', '0', { OnceRunTimeMinMode3: 5 }, {}, [range, ': [1, 1440]']],
  ['ExportPowerThresholdMode3', '10001', {}, { capacity: 10000 }, [range, ': [0, 10000]']],
  ['ExportPowerThresholdMode3', '10001', {}, {}, undefined],
  ['cpmaxchargepowerlimit', '11.1', { acchargerdevicesn: 'A1A0240000100041' }, {}, [range, ': [4.2, 11.0]']],
  ['cpmaxchargepowerlimit', '7.50', {}, {}, undefined],
  ['cpmaxgridchargepowerlimit', '8', { cpmaxchargepower: '7.4' }, {}, [range, ': [0, 7.4]']],
  ['toUUpPower', '-100.0001', {}, { ratedPower: undefined }, [range, ': [-100.000, ∞)']],
  ['DieselNameplatePower', '0', {}, {}, [range, ': (0.0, 9999.0]']],
  ['DieselStopSOC', '60', { DieselStartSOC: '60.0' }, {}, ['diesel.socRangeTip']],
  ['DieselStopSOC', '60.1', { DieselStartSOC: '60.0' }, {}, undefined],
  ['RCRPercentK1', '101', {}, {}, ['[0, 100]']],
  ['RCRPercentK1', '007', {}, {}, ['[0, 100]']],
  ['delay', '30.0', {}, {}, ['directConnection.pleaseEnterInteger']],
])('cloud: %s = "%s" with %o', (code, input, values, device, message) => {
  expect(checkSetting(cloudSettings[code], input, contextOf(values, device))).toEqual(message);
});

const refused = 'directConnection.WiFiSetting.illegality';

test.each<[DirectSettingCode, string, Record<string, string | number>, Device, string[] | undefined]>([
  ['powerFromGrid', '2', { antiRefluxState: 1, upPowerPct: '-3.0' }, { arm: 2 }, [limits]],
  ['powerFromGrid', '2', { antiRefluxState: 1, upPowerPct: '-3.0' }, { arm: 1.99 }, undefined],
  ['upPowerPct', '-101', {}, { deviceRole: 2, arm: 1.99 }, [range, ': [-100.0, 100.0]']],
  ['upPowerPct', '-10.1', {}, { ratedPower: undefined }, [range, ': [-10.0, 500.0]']],
  ['upPowerPct', '-0.1', {}, { ratedPower: undefined, sn: 'Z110240000130145' }, [range, ': [0.0, 100.0]']],
  ['quTimeConstant', '2.9', {}, {}, [range, ': 3.0-60.0']],
  ['delay', '30.0', {}, {}, undefined],
  ['overvoltageProtectionTime', '1,000', {}, {}, ['directConnection.pleaseEnterInteger']],
  ['pfFactor', '0,950', {}, {}, undefined],
  ['powerFromGrid', '0.500', {}, {}, undefined],
  ['pfFactor', '0.9995', {}, {}, ['directConnection.pleaseReserve', '3', 'directConnection.decimalPlaces']],
  ['IP', '256.1.1.1', {}, {}, ['directConnection.WiFiSetting.IPaddressIllegality']],
  ['Gateway', '1.2.3', {}, {}, ['Gateway ', refused]],
  ['DNS', '01.2.3.4', {}, {}, undefined],
  ['pfFactor', '0.0000001', {}, {}, ['directConnection.pleaseReserve', '3', 'directConnection.decimalPlaces']],
  ['wifiPassword', 'ü'.repeat(40), {}, {}, undefined],
  ['wifiPassword', 'ü'.repeat(41), {}, {}, ['directConnection.WiFiSetting.passwordTooLong']],
])('direct: %s = "%s" with %o', (code, input, values, device, message) => {
  expect(checkSetting(directSettings[code], input, contextOf(values, { link: 'direct', ...device }))).toEqual(message);
});

test('the export limit is a share of the rated power', () => {
  const limit = cloudSettings.upPowerPct;
  const texts = (device: Device) => settingTexts(limit, contextOf({}, device));
  const there = (shown: string, device: Device) => toRegister(limit, shown, contextOf({}, device));
  const back = (register: number, device: Device) => toShown(limit, register, contextOf({}, device));

  expect([there('2.5', {}), there('-1.0', {}), there('500', {}), there('-500', {})]).toEqual([
    250, -100, 32767, -32767,
  ]);
  expect([back(-100, { ratedPower: 8 }), back(-1, {})]).toEqual(['-0.8', '0.0']);

  const unknown = { ratedPower: undefined };
  expect([there('2.5', unknown), back(250, unknown), texts(unknown).showOnly]).toEqual([undefined, '--', true]);

  const percent: Device = { ...unknown, link: 'direct' };
  expect([there('2.5', percent), back(25, percent)]).toEqual([25, '2.5']);
  expect(texts(percent)).toMatchObject({ unit: '%', showOnly: false });

  const master: Device = { link: 'direct', deviceRole: 2, systemRatedPower: 20 };
  expect([there('5', master), back(250, master), texts(master).unit]).toEqual([250, '5.0', 'kW']);
});

test('protection times are counted in periods of the grid', () => {
  const time = cloudSettings.overvoltageProtectionTime;
  const inGrid = (safetySetting: number | string) => contextOf({ safetySetting }, {});
  expect([toRegister(time, '100', inGrid('11')), toRegister(time, '110', inGrid(0))]).toEqual([6, 6]);
  expect([toShown(time, 2, inGrid(11)), toShown(time, 6, inGrid(0))]).toEqual([33, 120]);
  // New from the factory, a device has no grid code yet.
  expect(toRegister(time, '100', inGrid(65535))).toBe(5);
});

test('a register value with a fraction is rounded to the nearest', () => {
  expect(toRegister(cloudSettings.LowThroughVoltage1, '80', contextOf({}, {}))).toBe(1810);
});

test.each(['', ' ', '--', '1e3', '0x10'])('"%s" has no register value', (shown) => {
  const context = contextOf({}, {});
  expect([cloudSettings.delay, cloudSettings.workMode].map((setting) => toRegister(setting, shown, context))).toEqual([
    undefined,
    undefined,
  ]);
});

test('addresses are one number', () => {
  const context = contextOf({}, { link: 'direct' });
  expect(toRegister(directSettings.subnetMask, '255.255.255.0', context)).toBe(0xffffff00);
  expect(toShown(directSettings.subnetMask, 0xffffff00, context)).toBe('255.255.255.0');
  expect(toRegister(directSettings.subnetMask, '255.255.255', context)).toBeUndefined();
});

test('a generator at the grid port has no automatic mode', () => {
  const modes = (DieselSelectionOfAccessMethod: number) =>
    settingTexts(cloudSettings.DieselControlModel, contextOf({ DieselSelectionOfAccessMethod }, {})).options;
  expect([1, 3].map((wiring) => modes(wiring).map(({ value }) => value))).toEqual([
    [0, 1, 2],
    [0, 2],
  ]);
});

test('custom switches are written together', () => {
  expect(customSwitchWord({}, { GFCI: 1 })).toBe(32 * 65536 + 32);
  expect(customSwitchWord({ backUpDelay: 1, parallel: 1 }, { backUpDelay: 0 })).toBe(65664);
  expect(customSwitchWord({ selfCheck: 1 }, {})).toBe(2);
});
