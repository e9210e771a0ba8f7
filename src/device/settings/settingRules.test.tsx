import { directConnect } from '@/core/session/sessionGlobals';
import type { DeviceValues } from '../capabilities/DeviceValues';
import { cloudSource } from '../cloudSettings/cloudSource';
import { getRenderCategory } from '../cloudSettings/getRenderCategory';
import { directSource } from '../directSettings/directSource';
import { groupConfig as directPages } from '../directSettings/groupConfig';
import type { DirectSettingCode } from '../directSettings/settingMap';
import { commandsOf, refusalOf } from './commandsOf';
import type { SettingEdits } from './commandTypes';
import { pressInput } from './pvInputs';
import type { CloudSettingCode } from './settingMap';
import { codesToRead } from './settingsView';
import { afterChange, afterReading, afterSending, viewOfWork } from './settingsWork';
import type { SettingSection } from './settingTypes';
import type { SettingsSource } from './source';

jest.mock('@/platform/bluetooth', () => ({}));

type Code = CloudSettingCode | DirectSettingCode;

const serial = (series: string) => `A1102400001${series}041`;
const versions = { HardwareVersion1: 1, HardwareVersion2: 0, firmwareVersion: 0x06100000, internalFirmwareVersion: 0 };
const oldMachine = { ...versions, HardwareVersion1: 0 };

/** A page without a screen: changes settings one after the other and tells what would be written. */
function pageOf(source: SettingsSource, sections: readonly SettingSection<Code>[], values: DeviceValues) {
  let work = afterReading(source, { values });
  const view = () => viewOfWork<Code>(source, sections, work);
  const commands = (unsure?: Code[]) =>
    commandsOf(view().codes, view().edits, source.settingMap, view().context, unsure);
  const page = {
    change(code: Code, value: string | number) {
      work = afterChange<Code>(source, sections, work, code, value);
      return page;
    },
    press: (input: number) => page.change('MPPTScanning', pressInput(input, view().context)),
    edits: () => view().edits,
    codes: () => view().codes,
    commands,
    written: () => Object.fromEntries(commands().map(({ field, value }) => [field, value])),
  };
  return page;
}

const cloud = (category: string | string[], values: DeviceValues, series = '30') => {
  const source = cloudSource(serial(series), { ratedPower: 10 }) as SettingsSource;
  return pageOf(source, getRenderCategory(category, false), { ...versions, ...values });
};
const direct = (sections: readonly SettingSection<DirectSettingCode>[], values: DeviceValues, series = '30') => {
  Object.assign(directConnect, { sn: serial(series), armVer: 6, dspVer: 3, deviceRole: 0 });
  return pageOf(directSource() as SettingsSource, sections, values);
};

test('the role brings the watchdog along and takes it back, but not one that was chosen', () => {
  const page = cloud('featureControll', { deviceRole: 2, commsWatchDog: 0 });
  expect(page.change('deviceRole', 0).edits()).toEqual({ deviceRole: 0, commsWatchDog: 0 });
  expect(page.written()).toMatchObject({ deviceRole: 0, commsWatchDog: 0 });
  expect(page.change('deviceRole', 2).edits()).toEqual({});
  expect(page.change('commsWatchDog', 1).change('deviceRole', 1).edits()).toEqual({ commsWatchDog: 1, deviceRole: 1 });

  const off = cloud('featureControll', { deviceRole: 2, commsWatchDog: 1 }).change('commsWatchDog', 0);
  expect(off.change('deviceRole', 1).edits()).toEqual({ commsWatchDog: 0, deviceRole: 1 });
  expect(off.change('deviceRole', 0).change('deviceRole', 2).edits()).toEqual({ commsWatchDog: 0 });

  const alone = cloud('featureControll', { deviceRole: 0, commsWatchDog: 1 });
  expect(alone.change('deviceRole', 2).change('deviceRole', 0).edits()).toEqual({});
});

test('what disappears takes its change along', () => {
  const load = cloud('loadManagement', { LoadControlMode: 1, ManualModeRelayStatus: 0 });
  expect(load.change('ManualModeRelayStatus', 1).edits()).toEqual({ ManualModeRelayStatus: 1 });
  expect(load.change('LoadControlMode', 0).edits()).toEqual({ LoadControlMode: 0 });

  const grid = direct(directPages.gridControll.controller, { noPowerControlModel: 4, quMinPfLimit: '0.900' });
  expect(grid.change('quMinPfLimit', 'x').change('noPowerControlModel', 1).edits()).toEqual({ noPowerControlModel: 1 });
});

test.each<[string, Code, Record<string, number>, Record<string, number>]>([
  ['loadManagement', 'LoadControlMode', { LoadControlMode: 0 }, { LoadControlMode: 1, Do1Value: 2 }],
  [
    'loadManagement',
    'LoadControlMode',
    { ...oldMachine, LoadControlMode: 0 },
    { LoadControlMode: 1, Do1Value: 2, quickSwitch: 0 },
  ],
  ['loadManagement', 'LoadControlMode', { ...oldMachine, LoadControlMode: 2 }, { LoadControlMode: 1, Do1Value: 2 }],
  ['featureControll', 'quickSwitch', { quickSwitch: 0, LoadControlMode: 2 }, { quickSwitch: 1, Do1Value: 1 }],
  [
    'featureControll',
    'quickSwitch',
    { ...oldMachine, quickSwitch: 0, LoadControlMode: 2 },
    { quickSwitch: 1, Do1Value: 1, LoadControlMode: 0 },
  ],
  [
    'featureControll',
    'quickSwitch',
    { ...oldMachine, quickSwitch: 0, LoadControlMode: 0 },
    { quickSwitch: 1, Do1Value: 1 },
  ],
])('%s: %s takes the output, from %j', (category, code, values, written) => {
  expect(cloud(category, values).change(code, 1).written()).toEqual(written);
});

test('over the direct link the output is left alone', () => {
  expect(direct(directPages.featureControll, { quickSwitch: 0 }).change('quickSwitch', 1).written()).toEqual({
    quickSwitch: 1,
  });
});

test.each<[string, Record<string, number>, SettingEdits, string | undefined]>([
  ['31', { DieselSelectionOfAccessMethod: 2, DIPortSetting: 1 }, { Switch_14a: 1 }, 'Switch14aOnWithATSTips'],
  ['41', { DIPortSetting: 1 }, { Switch_14a: 1 }, 'Switch14aOnWithDRMTips'],
  ['41', { DIPortSetting: 1 }, { Switch_14a: 1, DIPortSetting: 0 }, undefined],
  ['41', { DieselSelectionOfAccessMethod: 2 }, { Switch_14a: 1 }, undefined],
  ['30', { DieselSelectionOfAccessMethod: 1 }, { Switch_14a: 1, DIPortSetting: 1 }, 'Switch14aOnWithDRMTips'],
  ['30', { Switch_14a: 1 }, { DIPortSetting: 1 }, 'DRMWithSwitch14aOnTips'],
  ['30', { Switch_14a: 1, DieselSelectionOfAccessMethod: 2 }, { DIPortSetting: 1 }, 'DRMWithATSOnTips'],
  ['20', { DIPortSetting: 1 }, { Switch_14a: 1 }, undefined],
  ['31', { DIPortSetting: 1, Switch_14a: 1 }, { DieselSelectionOfAccessMethod: 2 }, 'ATSWithDRMOnTips'],
  ['30', { Switch_14a: 1 }, { DieselSelectionOfAccessMethod: 2 }, 'ATSWithSwitch14aOnTips'],
  ['40', { DIPortSetting: 1 }, { DieselSelectionOfAccessMethod: 2 }, undefined],
])('inputs of series %s with %j refuse %j: %s', (series, values, edits, refusal) => {
  expect(refusalOf(edits, cloudSource(serial(series)).contextOf(values, edits))).toBe(refusal);
});

test('switch bits go out as one word, with what is changed marked', () => {
  const page = cloud('customSwitch', { GFCI: 0, selfCheck: 1 }).change('GFCI', 1).change('selfCheck', 0);
  expect(page.written()).toEqual({ customSwitch: 34 * 65536 + 32 });
  expect(page.commands()[0].lines?.map(({ code }) => code)).toEqual(['selfCheck', 'GFCI']);
});

test('grid codes: trip times in periods, and the word that puts them into force', () => {
  const page = cloud(['gridControll', 'protectionParameter'], { safetySetting: 20, overvoltageProtectionTime: 100 });
  page.change('overvoltageProtectionTime', '200');
  expect(page.written()).toEqual({ overvoltageProtectionTime: 12, safeParamsEnable: 1 });
  expect(page.commands().flatMap(({ lines = [] }) => lines)).toMatchObject([{ value: '200ms (12Prd)' }]);

  const unknown = cloud(['gridControll', 'protectionParameter'], { overvoltageProtectionTime: 100 });
  expect(unknown.change('overvoltageProtectionTime', '200').written().overvoltageProtectionTime).toBeNaN();
});

test('a trip time that a send has left behind is no change once the device holds its periods', () => {
  const source = cloudSource(serial('30')) as SettingsSource;
  const edits = { overvoltageProtectionTime: '210' };
  const after = (held: number, unconfirmed: SettingEdits = edits) => {
    const values = { safetySetting: 12, overvoltageProtectionTime: held };
    return afterReading(source, { values }, { edits, brought: {}, unconfirmed }).edits;
  };
  expect([after(220), after(200)]).toEqual([{}, edits]);
  // Typed, it may be on the way to 2100.
  expect(after(220, {})).toEqual(edits);
});

test('what the device holds is no change, however it is written', () => {
  const page = cloud('powerControll', { antiRefluxState: 1, upPowerPct: '3.0', deviceRole: 0 });
  expect(page.change('upPowerPct', '5').written()).toEqual({ upPowerPct: 500 });
  expect(page.change('upPowerPct', '3,0').edits()).toEqual({});
  expect(page.change('upPowerPct', '').edits()).toEqual({ upPowerPct: '' });

  const wifi = direct(directPages.wifiControll, { wifiName: 'Home', wifiPassword: '7' });
  expect(wifi.change('wifiPassword', '007').edits()).toEqual({ wifiPassword: '007' });
});

test('coupled PV inputs are scanned alike, all in one register', () => {
  const read = { MPPTConnection: 0, MPPTScanning: 1 };
  const page = direct(directPages.featureControll, read).change('MPPTConnection', 1);
  expect(page.edits()).toEqual({ MPPTConnection: 1, MPPTScanning: 3 });
  const scan = page.commands().find(({ field }) => field === 'MPPTScanning');
  expect(scan?.lines).toMatchObject([{ title: 'Shade scan, MPPT 2', value: 'On' }]);
  expect(page.change('MPPTConnection', 0).edits()).toEqual({});

  const coupled = direct(directPages.featureControll, { MPPTConnection: 1, MPPTScanning: 4 });
  expect(coupled.press(1).edits()).toEqual({ MPPTScanning: 7 });
  expect(coupled.press(2).edits()).toEqual({});
  expect(
    direct(directPages.featureControll, { ...read, MPPTScanning: 0 })
      .press(2)
      .written(),
  ).toEqual({ MPPTScanning: 2 });
  const untold = direct(directPages.featureControll, { MPPTConnection: 0, MPPTScanning: null });
  expect(untold.press(1).written()).toEqual({ MPPTScanning: Number.NaN });
});

test('the scan of a PV input that a colleague has switched meanwhile stays', () => {
  const pressed = (input: number, read: DeviceValues) => direct(directPages.featureControll, read).press(input);
  const written = (page: ReturnType<typeof pressed>, held: number | null, unsure?: 'MPPTScanning'[]) =>
    page.commands(unsure)[0].renewed?.valueFor({ MPPTScanning: held });

  const second = pressed(2, { MPPTConnection: 0, MPPTScanning: 0b100 });
  expect([written(second, 0b101), written(second, null)]).toEqual([0b111, Number.NaN]);
  // Not where the device may hold it from a write that nobody has confirmed.
  expect(written(second, 0b101, ['MPPTScanning'])).toBe(0b110);
  expect(written(pressed(1, { MPPTConnection: 1, MPPTScanning: 0b01 }), 0b11)).toBe(0b00);
});

test('a generator: only its wiring before there is one, which then goes along with every change', () => {
  const none = direct(directPages.dieselParams, { DieselSelectionOfAccessMethod: 0, DieselControlModel: 0 });
  expect(none.codes()).toEqual(['DieselSelectionOfAccessMethod']);
  expect(none.change('DieselSelectionOfAccessMethod', 1).codes()).toContain('DieselNameplatePower');
  none.change('DieselStart', 1).change('DieselControlModel', 1);
  expect(none.edits()).toEqual({ DieselSelectionOfAccessMethod: 1, DieselControlModel: 1 });

  const page = direct(directPages.dieselParams, { DieselSelectionOfAccessMethod: 1, DieselControlModel: 2 });
  page.change('DieselNameplatePower', '6');
  expect(page.written()).toEqual({ DieselNameplatePower: 6000, DieselSelectionOfAccessMethod: 1 });
  // A colleague has wired it anew.
  expect(page.commands()[0].renewed?.valueFor({ DieselSelectionOfAccessMethod: 3 })).toBe(3);
  page.change('DieselSelectionOfAccessMethod', 3);
  expect(page.written()).toEqual({
    DieselNameplatePower: 6000,
    DieselSelectionOfAccessMethod: 3,
    DieselControlModel: 0,
  });
});

test('Wi-Fi: another network empties the password; both are written, as texts', () => {
  const read = { wifiName: 'Home', wifiPassword: 'old' };
  const page = () => direct(directPages.wifiControll, read);
  expect(page().change('wifiPassword', '007').written()).toEqual({
    wifiPassword: '007',
    wifiName: 'Home',
    startNetwork: 1,
  });
  expect(page().change('wifiName', 'Barn').written()).toEqual({ wifiName: 'Barn', wifiPassword: '', startNetwork: 1 });
  expect(page().change('wifiPassword', 'secret').commands()[2].lines).toMatchObject([{ value: '••••••' }]);
});

test('what a change has brought along goes with it, at the latest when the device tells of another state', () => {
  const source = directSource() as SettingsSource;
  const home = { values: { wifiName: 'Home', wifiPassword: 'for Home' } };
  const guest = { values: { wifiName: 'Guest', wifiPassword: 'for Guest' } };
  const chosen = afterChange<Code>(source, directPages.wifiControll, afterReading(source, home), 'wifiName', 'Guest');
  expect(chosen.edits).toEqual({ wifiName: 'Guest', wifiPassword: '' });
  expect(afterReading(source, home, chosen).edits).toEqual(chosen.edits);
  expect(afterReading(source, guest, chosen).edits).toEqual({});

  const typed = afterChange<Code>(source, directPages.wifiControll, chosen, 'wifiPassword', 'for Guest');
  const refused = afterReading(source, home, afterSending(typed, typed.edits, ['wifiName', 'wifiPassword']));
  expect(refused.edits).toEqual({ wifiName: 'Guest', wifiPassword: 'for Guest' });
  const back = afterChange<Code>(source, directPages.wifiControll, refused, 'wifiName', 'Home');
  expect(afterReading(source, home, back).edits).toEqual({});
});

test('the relay pattern goes with its row', () => {
  const page = direct(directPages.powerControll, { DIPortSetting: 2, RCRMode: 0, RCRPercentK2: 100 });
  expect(page.change('RCRPercentK2', '55').written()).toEqual({ RCRPercentK2: 550 });
  expect(page.change('DIPortSetting', 0).edits()).toEqual({ DIPortSetting: 0 });
});

test('a page reads its settings, what decides about them and what their rules look at', () => {
  Object.assign(directConnect, { sn: serial('30'), armVer: 6, dspVer: 3, deviceRole: 0 });
  const read = (sections: readonly SettingSection<DirectSettingCode>[]) => codesToRead(directSource(), sections);
  expect(read([{ options: ['joinStopSOC'] }])).toEqual(expect.arrayContaining(['jointProtect', 'batteryMode']));
  expect(read([{ options: ['upPowerPct', 'RCRMode'] }])).toEqual(
    expect.arrayContaining(['antiRefluxState', 'systemRatedPower', 'RCRPercentK4', 'DIPortSetting']),
  );
});
