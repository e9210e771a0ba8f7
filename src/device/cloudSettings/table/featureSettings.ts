import { getEmergencyStopList } from '../../directSettings/settingOptionLists';
import { storageInverter, threePhase, versions } from '../../settings/deviceConditions';
import { sinceFirmware } from '../../settings/handleVersionJudgement';
import { choice, keysAfter, number, options, toggle } from '../../settings/settingBuilders';
import { bySeries, is, serial } from '../../settings/settingConditions';
import type { SettingTable } from '../../settings/settingTypes';

const text = keysAfter('directConnection.inverterRoleSetting.');

const disableEnable = options([0, 'paramsSetting.switchDisable'], [1, 'paramsSetting.switchEnable']);
const canRunInParallel = serial("[12, 13] ∈ ['30','31','32','40','41']");

const stopOfStorage = versions('arm >= 1.15');
const stopOfGridInverter = versions('arm >= 0.1');

/** Parallel operation and single features of an inverter. */
export const featureSettings = {
  deviceRole: choice(
    text('deviceRole'),
    options([0, text('Independent')], [2, text('parallelMaster')], [1, text('parallelSlave')]),
    [storageInverter],
  ),
  commsWatchDog: toggle('directConnection.commsWatchDog'),
  allowSwitch: toggle(text('allowGridSwitch'), [storageInverter]),
  OffGridParallelNumber: number(
    text('OffGridParallelNumber'),
    '[2, 10]',
    '',
    1,
    sinceFirmware('OffGridParallelNumber', [canRunInParallel, is('deviceRole', 2)]),
  ),
  OffGridParallelAddress: number(
    text('OffGridParallelAddress'),
    '[1, 9]',
    '',
    1,
    sinceFirmware('OffGridParallelAddress', [canRunInParallel, is('deviceRole', 1)]),
  ),
  MPPTConnection: toggle(text('MPPTConnection'), [serial("[12, 13, 15] ∉ ['318', '319', '010', '013', '015']")], {
    options: disableEnable,
  }),
  /** One bit for each PV input, drawn as one switch each. */
  MPPTScanning: toggle(text('MPPTScanning1'), [...versions('arm >= 5', 'dsp >= 0.53'), serial("[12,13] ∈ ['30']")]),
  connectionUnbalanceOut: toggle('directConnection.index.OnGridUnbalancedOutput', [storageInverter, threePhase], {
    options: disableEnable,
  }),
  delay: number(text('delay'), '[20, 1200]', 's', 1, [storageInverter]),
  OffGridVoltageSet: number(text('OffGridVoltageSet'), '[195.5, 264.5]', 'V', 10, [storageInverter]),
  quickSwitch: toggle(text('quickSwitch'), [storageInverter], { extraDesc: 'quickSwitch.extraDesc' }),
  EmergencyStop: choice(
    'EmergencyStop',
    ({ sn, arm }) => getEmergencyStopList(sn, { arm }),
    bySeries({
      '01': stopOfGridInverter,
      '02': stopOfGridInverter,
      '03': stopOfGridInverter,
      '04': stopOfGridInverter,
      '12': stopOfGridInverter,
      '20': [],
      '30': stopOfStorage,
      '31': stopOfStorage,
      '32': stopOfStorage,
      '40': [],
      '41': [],
    }),
  ),
  GridPhaseSequence: choice(
    'GridPhaseSequence',
    options([0, 'AutoAdaption'], [1, 'PositiveSequence'], [2, 'NegativeSequence']),
    sinceFirmware('GridPhaseSequence', [serial("[12,13] ∈ ['30','32','41']")]),
    { extraDesc: 'GridPhaseSequenceTips' },
  ),
} satisfies SettingTable;
