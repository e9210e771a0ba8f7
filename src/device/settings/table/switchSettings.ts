import { keysAfter, toggle } from '../settingBuilders';
import type { SettingTable, SwitchBit } from '../settingTypes';

const text = keysAfter('directConnection.customSwitch.');

const bit = (code: SwitchBit) => toggle(text(code));
const explainedBit = (code: Exclude<SwitchBit, `fun${number}`>) =>
  toggle(text(code), undefined, { extraDesc: text(`${code}Tip`) });

/** The bits of the register `customSwitch`. No page shows the reserved ones. */
export const switchSettings = {
  GFCI: explainedBit('GFCI'),
  activeIsland: explainedBit('activeIsland'),
  backUpDelay: explainedBit('backUpDelay'),
  backupBox: explainedBit('backupBox'),
  balancing: explainedBit('balancing'),
  fun1: bit('fun1'),
  fun2: bit('fun2'),
  fun3: bit('fun3'),
  fun4: bit('fun4'),
  fun5: bit('fun5'),
  fun6: bit('fun6'),
  fun7: bit('fun7'),
  fun8: bit('fun8'),
  outputDelay: explainedBit('outputDelay'),
  parallel: explainedBit('parallel'),
  selfCheck: explainedBit('selfCheck'),
} satisfies SettingTable;
