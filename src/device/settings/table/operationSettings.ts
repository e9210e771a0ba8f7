import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { Q7ZDPlus } from '../../capabilities/deviceFeatures';
import type { FamilyFact } from '../../identity/families';
import { hasSince } from '../../identity/familyOf';
import { storageInverter } from '../deviceConditions';
import { importLimitConflict } from '../gridConflict';
import { choice, labelled, number, pageLink, toggle } from '../settingBuilders';
import { bytes, conditionsSince, is, serial, since } from '../settingConditions';
import type { SettingCondition, SettingContext, SettingTable, TimeSetting, Visibility } from '../settingTypes';
import { getAPNOptionList, getCanSetToU, getSafeSettingList, getWorkModeList } from './settingOptionLists';

const gridCodesWithAutoTest = [24, 36];

/** Since which firmware a device can test its own grid protection. */
function hasAutoTest({ deviceType, sn, arm, dsp }: SettingContext): boolean {
  if (deviceType === InverterTypeEnum.GRID_INVERTER) return arm >= 2;
  if (deviceType !== InverterTypeEnum.STORAGE_INVERTER) return false;
  return hasSince(sn, 'autoTest', { arm, dsp });
}

const independentStorage = [is('deviceRole', 0), storageInverter];

const workModeShown: Visibility = ({ deviceRole, sn }) =>
  (deviceRole ? conditionsSince(sn, 'modeInParallel') : undefined) ?? independentStorage;

const importLimitOf: Record<number, FamilyFact | undefined> = { 0: 'timeOfUse', 2: 'modeInParallel' };

/** The import limit, for an independent device or the master of a parallel system, with further conditions of a row. */
function importLimitShown(...conditions: SettingCondition[]): Visibility {
  return ({ link, deviceRole, sn, intelligentMode }) => {
    if (intelligentMode) return conditions;
    // Over the direct link, a device that tells no role stands by itself.
    const role = deviceRole ?? (link === 'direct' ? 0 : -1);
    const fact = importLimitOf[role];
    return fact ? since(fact, ...conditions)({ sn }) : 'hidden';
  };
}

/** The time slots of a work mode: those of the economic mode (258), or the time-of-use plan (1024). */
const slotsShown =
  (workMode: 258 | 1024) =>
  ({ deviceRole, sn }: SettingContext): readonly SettingCondition[] => [
    is('workMode', workMode),
    ...((deviceRole === 2 ? conditionsSince(sn, 'slotsOfMaster') : undefined) ?? independentStorage),
  ];

const timeOfUseShown = slotsShown(1024);

const start: TimeSetting = { type: 'datePicker', title: 'directConnection.quickSetting.startTime' };
const end: TimeSetting = { type: 'datePicker', title: 'directConnection.quickSetting.endTime' };

/** Communication, grid code, work mode, import limit and the charge manager's time slots. */
export const operationSettings = {
  outputDelayTime: number(
    'directConnection.customSwitch.outputDelayTime',
    '[0.0,600.0]',
    's',
    10,
    since('outputDelay', is('outputDelay', 1)),
  ),
  modbusAddress: number('directConnection.communication.modbusAddress', '[1, 247]', '', 1, [serial(Q7ZDPlus)]),
  baudRate: choice('directConnection.communication.baudRate', labelled([1, '9600'], [2, '19200'], [3, '115200']), [
    serial(Q7ZDPlus),
  ]),
  APN: pageLink(
    'directConnection.communication.APN',
    '/screens/paramsController/pageList',
    since('accessPoint', storageInverter, bytes({ settingCode: 'CommunicationMode', options: { low8: 5 } })),
    { options: ({ sn, arm }) => getAPNOptionList(sn, Math.floor(arm)) },
  ),
  AFCIClear: { type: 'command', title: 'afci.clear' },

  safetySetting: pageLink('directConnection.index.safetyCode', '/screens/paramsController/pageList', undefined, {
    options: ({ sn }) => getSafeSettingList(sn),
  }),
  autoTest: {
    type: 'button',
    title: 'directConnection.autoTest.autoTestText',
    extraDesc: 'directConnection.autoTest.autoTestText',
    route: '/screens/paramsController/autoTest',
    opensOffline: true,
    // The grid code in force decides, not one that is being chosen.
    prejudgement: (context) =>
      gridCodesWithAutoTest.includes(Number(context.read('safetySetting'))) && hasAutoTest(context) ? [] : 'hidden',
  },
  workMode: pageLink('directConnection.index.workMode', '/screens/paramsController/workModel', workModeShown, {
    options: ({ sn, arm, dsp, link }) =>
      link === 'direct' ? getWorkModeList(sn, undefined, true) : getWorkModeList(sn, { arm, dsp }),
    isWritten: true,
  }),
  compensate: toggle('AIMode.importLimit', importLimitShown()),
  powerFromGrid: number('AIMode.powerFromGrid', '[0.0, 650.0]', 'kW', 10, importLimitShown(is('compensate', 1)), {
    extraDesc: { route: '/screens/paramsController/IntelligentMode/PowerGridExplain' },
    crossCheck: importLimitConflict,
  }),
  chargeManager: pageLink(
    'directConnection.quickSetting.chargeManager',
    '/screens/paramsController/chargeManager/list',
    slotsShown(258),
  ),
  toUManager: {
    type: 'toUPage',
    title: 'directConnection.quickSetting.chargeManager',
    route: '/screens/paramsController/toUManager',
    prejudgement: (context) => (getCanSetToU(context.sn, context) ? timeOfUseShown(context) : 'hidden'),
  },

  startTime1: start,
  endTime1: end,
  startTime2: start,
  endTime2: end,
  startTime3: start,
  endTime3: end,
  startTime4: start,
  endTime4: end,
  startTime5: start,
  endTime5: end,
  startTime6: start,
  endTime6: end,
} satisfies SettingTable;
