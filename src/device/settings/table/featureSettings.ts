import { charsAt } from '../../identity/charsAt';
import { familyOf } from '../../identity/familyOf';
import { storageInverter, threePhase } from '../deviceConditions';
import { choice, keysAfter, number, options, toggle } from '../settingBuilders';
import { is, since } from '../settingConditions';
import type { SettingContext, SettingTable } from '../settingTypes';
import { getEmergencyStopList } from './settingOptionLists';

const text = keysAfter('directConnection.inverterRoleSetting.');

const hasCoupledInputs = ({ sn }: SettingContext) =>
  familyOf(sn)?.separateInputs.includes(charsAt(sn, 15) || '-') ? 'hidden' : [];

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
    since('offGridParallel', is('deviceRole', 2)),
  ),
  OffGridParallelAddress: number(
    text('OffGridParallelAddress'),
    '[1, 9]',
    '',
    1,
    since('offGridParallel', is('deviceRole', 1)),
  ),
  MPPTConnection: toggle(text('MPPTConnection'), hasCoupledInputs),
  /** One bit for each PV input, drawn as one switch each. */
  MPPTScanning: toggle(text('MPPTScanning1'), since('inputScan')),
  connectionUnbalanceOut: toggle('directConnection.index.OnGridUnbalancedOutput', [storageInverter, threePhase]),
  delay: number(text('delay'), '[20, 1200]', 's', 1, [storageInverter]),
  OffGridVoltageSet: number(text('OffGridVoltageSet'), '[195.5, 264.5]', 'V', 10, [storageInverter]),
  quickSwitch: toggle(text('quickSwitch'), [storageInverter], { extraDesc: 'quickSwitch.extraDesc' }),
  EmergencyStop: choice('EmergencyStop', ({ sn, arm }) => getEmergencyStopList(sn, { arm }), since('emergencyStop')),
  GridPhaseSequence: choice(
    'GridPhaseSequence',
    options([0, 'AutoAdaption'], [1, 'PositiveSequence'], [2, 'NegativeSequence']),
    since('phaseSequence'),
    { extraDesc: 'GridPhaseSequenceTips' },
  ),
} satisfies SettingTable;
