import { charsAt } from '../../identity/charsAt';
import { hasSince, kindOf } from '../../identity/familyOf';
import { explained, labelled, options } from '../settingBuilders';
import type { SettingOption } from '../settingTypes';

export { getBatteryModelList } from './getBatteryModelList';

export interface FirmwareVersions {
  arm: number;
  dsp: number;
}

const domesticGridCodes = labelled([4, '自定义一'], [5, '中国能标']);

const gridCodesAbroad = labelled(
  [10, '50Hz Default'],
  [11, '60Hz Default'],
  [12, 'VDE4105'],
  [13, 'AS4777.2(A)'],
  [14, 'AS4777.2(NZ)'],
  [15, 'Netherlands'],
  [16, 'EN50549'],
  [18, 'IEC61727(50Hz)'],
  [19, 'IEC61727(60Hz)'],
  [20, 'Brazil'],
  [24, 'Italy'],
  [25, 'Czech A'],
  [27, 'Hungary'],
  [28, 'Switzerland'],
  [29, 'EN50549(PL)'],
  [30, 'Sweden'],
  [31, 'Belgium'],
  [36, 'Italy(MV)'],
  [37, 'South Africa'],
  [40, 'G98'],
  [41, 'G99'],
  [42, 'Austria'],
  [46, 'AS4777.2(B)'],
  [47, 'ES:UNE217002'],
  [48, 'AS4777.2(C)'],
  [49, 'ES:NTS631(A)'],
  [50, 'Denmark(ADK1)'],
  [51, 'Denmark(ADK2)'],
  [52, 'Estonia'],
  [21, 'India'],
  [44, 'MEA'],
  [45, 'PEA'],
  [32, 'FRA Mainland'],
  [33, 'France(50Hz)'],
  [34, 'France(60Hz)'],
  [53, '50549-1(SI)A'],
  [54, 'Kerala'],
  [55, 'EN50549(LT-A)'],
  [56, 'EN50549(LT-B)'],
  [57, '50549-1(FI)'],
);

/** The grid codes of the market that an inverter was made for. */
export const getSafeSettingList = (sn = ''): readonly SettingOption[] =>
  ({ '0': domesticGridCodes, '1': gridCodesAbroad })[charsAt(sn, 2)] ?? [];

const [generalMode, economicMode, upsMode, offGridMode, ...timeOfUseModes] = options(
  explained(257, 'directConnection.quickSetting.generalMode'),
  explained(258, 'directConnection.quickSetting.economicMode'),
  explained(259, 'directConnection.quickSetting.UPSMode'),
  explained(512, 'directConnection.quickSetting.OffGridMode'),
  explained(260, 'workModel.peakShift'),
  explained(1024, 'workModel.toU'),
  explained(261, 'workMode.feedIn'),
);
const backupMode: SettingOption = { ...upsMode, text: 'directConnection.quickSetting.BackupMode' };

/** Whether a device can take time-of-use plans. */
export const getCanSetToU = (sn: string, versions: FirmwareVersions): boolean => hasSince(sn, 'timeOfUse', versions);

/** The direct link offers no time-of-use modes to second hybrids; for all others it passes versions of 0. */
export function getWorkModeList(
  sn = '',
  versions: FirmwareVersions = { arm: 0, dsp: 0 },
  direct = false,
): readonly SettingOption[] {
  const isSecond = kindOf(sn) === 'secondHybrid';
  const modes = isSecond ? [generalMode, backupMode, offGridMode] : [generalMode, economicMode, upsMode, offGridMode];
  const hasTimeOfUse = getCanSetToU(sn, versions) && !(isSecond && direct);
  return hasTimeOfUse ? [...modes, ...timeOfUseModes] : modes;
}

const stopOff: SettingOption = { value: 2, text: 'directConnection.powerControl.off' };
const stopContacts: readonly SettingOption[] = [
  { value: 0, text: 'EmergencyStop.On', desc: 'EmergencyStop.On.desc' },
  { value: 1, text: 'EmergencyStop.Off', desc: 'EmergencyStop.Off.desc' },
];

/** The ways in which a switch can stop an inverter; older firmware can't turn the emergency stop off. */
export function getEmergencyStopList(sn = '', { arm }: Pick<FirmwareVersions, 'arm'>): readonly SettingOption[] {
  return hasSince(sn, 'emergencyStopOff', { arm, dsp: 0 }) ? [stopOff, ...stopContacts] : stopContacts;
}

/** Names of mobile access points; the register holds the place in this list. */
const accessPoints = [
  'CMNET',
  'CTNET',
  'UNINET',
  'data.carrier.example',
  'imis',
  'www',
  'bslnet',
  'jionet',
  'mobitel3g',
  'carrier.example',
  'internet.carrier.example',
  'internet',
  'Ufone.internet',
  'HUN.Telekom',
  'HUN.Vodafone',
  'HUN.Vodafone',
  'iot.carrier.example',
];

/** The access points that the main ARM version knows; the last two came later than the others. */
export function getAPNOptionList(sn = '', mainArm = 0): readonly SettingOption[] {
  const [first, second, third] = kindOf(sn) === 'hybrid' ? [4, 5, 6] : [2, 4, 5];
  const count = mainArm >= third ? 17 : mainArm >= second ? 16 : mainArm >= first ? 15 : 0;
  return labelled(...accessPoints.slice(0, count).map((name, value) => [value, name] as const));
}

/** The list in the order of one of its fields. */
export const getSortByFirstChar = <Option extends SettingOption>(
  list: readonly Option[],
  field: keyof Option = 'text',
): Option[] => [...list].sort((a, b) => Number(a[field] > b[field]) - Number(a[field] < b[field]));
