import { directConnect } from '@/core/session/sessionGlobals';
import { getDeviceType } from '../capabilities/getDeviceType';
import { SNParseUtil } from '../identity/SNParseUtil';
import { settingTexts } from '../settings/settingTexts';
import type { SettingSection } from '../settings/settingTypes';
import { visibleSections } from '../settings/visibleSections';
import { directSettingContext } from './directSettingContext';
import { dealUpPowerPct03Result } from './directSettingUtil';
import { groupConfig } from './groupConfig';
import { type DirectSettingCode, settingMap } from './settingMap';

const pages = {
  basic: groupConfig.basicControll,
  owner: groupConfig.paramControll,
  power: groupConfig.powerControll,
  feature: groupConfig.featureControll,
  protection: groupConfig.gridControll.protection,
  controller: groupConfig.gridControll.controller,
} satisfies Record<string, readonly SettingSection<DirectSettingCode>[]>;

function connect(sn: string, armVer: number, dspVer: number, deviceRole: number | null = null): void {
  Object.assign(directConnect, { sn, armVer, dspVer, deviceRole });
}

const usual = {
  safetySetting: 12,
  workMode: 258,
  batteryMode: 65537,
  jointProtect: 0,
  leaveSOCProtect: 1,
  antiRefluxState: 1,
  compensate: 0,
  DIPortSetting: 0,
  tenMinutesOvervoltageSwitch: 0,
  noPowerControlModel: 2,
};

function shownSections(page: keyof typeof pages) {
  const context = directSettingContext({ ...usual, deviceRole: directConnect.deviceRole });
  return visibleSections<DirectSettingCode>({ sections: pages[page], settingMap, context });
}

const rows = (page: keyof typeof pages): string =>
  shownSections(page)
    .map((section) => section.options.join(' '))
    .join(' | ');

function hiddenRows(page: keyof typeof pages): string {
  const shown = shownSections(page).flatMap(({ options }) => options);
  const all = pages[page].flatMap<unknown>(({ options }) => options);
  return all.filter((code) => !shown.some((other) => other === code)).join(' ');
}

test('a grid-tied inverter', () => {
  connect('A100240000112001', 2, 1);
  expect(rows('basic')).toBe('safetySetting | joinNetType');
  expect(rows('owner')).toBe('antiRefluxState upPowerPct');
  expect(rows('power')).toBe('antiRefluxState upPowerPct controlModel | ctRate MaxOutputPower DIPortSetting');
  expect(rows('controller')).toBe('noPowerControlModel qParam');
});

test('a storage inverter by itself', () => {
  connect('A110240000130041', 6, 4, 0);
  expect(hiddenRows('basic')).toBe('joinStopSOC joinNetType antiRefluxSelect');
  expect(hiddenRows('owner')).toBe('powerFromGrid joinStopSOC antiRefluxSelect');
  expect(hiddenRows('power')).toBe('powerFromGrid ctRate RCRMode');
  expect(hiddenRows('feature')).toBe('OffGridParallelNumber OffGridParallelAddress');
});

test('the slave of a parallel system of series 31', () => {
  connect('A110240000131041', 6, 3, 1);
  expect(hiddenRows('basic')).toBe('workMode chargeManager joinStopSOC joinNetType antiRefluxSelect');
  expect(hiddenRows('power')).toBe('antiRefluxState upPowerPct compensate powerFromGrid controlModel ctRate RCRMode');
  expect(hiddenRows('feature')).toBe('OffGridParallelNumber MPPTScanning connectionUnbalanceOut GridPhaseSequence');
});

test('a second-generation device has one level of protection', () => {
  connect('8110240000130441', 6, 4, 0);
  expect(rows('protection')).toBe(
    'tenMinutesOvervoltageSwitch | undervoltageLimitValue undervoltageProtectionTime overvoltageLimitValue overvoltageProtectionTime | underfrequencyLimitValue underfrequencyProtectionTime overfrequencyLimitValue overfrequencyProtectionTime',
  );
});

test('the export limit is typed in the unit that it is read in, also on a device that tells no role', () => {
  const values = { upPowerPct: '50.0' };
  const unitOf = (sn: string, deviceRole: number | null) => {
    connect(sn, 6, 4, deviceRole);
    const info = { sn, deviceType: getDeviceType(sn), standardPower: '10.00kW' };
    const isPercent = dealUpPowerPct03Result(info, values, true).oldTitileFlag;
    return [isPercent ? '%' : 'kW', settingTexts(settingMap.upPowerPct, directSettingContext(values)).unit];
  };
  expect(unitOf('A110240000130041', 0)).toEqual(['kW', 'kW']);
  expect(unitOf('A110240000130041', null)).toEqual(['%', '%']);
  expect(unitOf('A100240000112041', null)).toEqual(['kW', 'kW']);
});

test('a session that moves on to another device keeps nothing of the one before', () => {
  connect('A110240000130041', 6, 4, 0);
  directConnect.SNInfo = new SNParseUtil().parse('A100240000101011');
  expect(directSettingContext({})).toMatchObject({ deviceType: 1, phase: 3, ratedPower: 10 });
});
