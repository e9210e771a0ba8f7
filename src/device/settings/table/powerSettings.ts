import type { TextKey } from '@/i18n/dictionary';
import { gridInverter, storageInverter } from '../deviceConditions';
import { exportLimitPower, exportLimitRange, isPercentLimit } from '../exportLimit';
import { exportLimitConflict } from '../gridConflict';
import { sinceFirmware } from '../handleVersionJudgement';
import { choice, explained, keysAfter, number, options, toggle } from '../settingBuilders';
import { is, isNot } from '../settingConditions';
import type { NumberSetting, SettingTable } from '../settingTypes';

const text = keysAfter('directConnection.powerControl.');

const notSlave = isNot('deviceRole', 1);

/** What the inverter delivers while a contact of the ripple-control receiver is closed. */
const rippleShare = (title: TextKey): NumberSetting =>
  number(title, '[0, 100]', '%', 10, undefined, { type: '', rangeStyle: 'bare', isPlain: true, isNeeded: true });

/** Export limit and power control. */
export const powerSettings = {
  antiRefluxState: toggle('directConnection.index.exportLimit', [notSlave]),
  upPowerPct: number(
    (context) => (isPercentLimit(context) ? 'directConnection.index.feedInGrid' : 'inverter.upPowerPct'),
    exportLimitRange,
    (context) => (isPercentLimit(context) ? '%' : 'kW'),
    1,
    [is('antiRefluxState', 1), notSlave],
    {
      conversion: 'exportLimit',
      crossCheck: exportLimitConflict,
      showOnly: (context) => context.link === 'cloud' && !exportLimitPower(context),
    },
  ),
  controlModel: choice(
    text('exportControl'),
    options(explained(0, text('hardControl')), explained(1, text('softControl'))),
    [notSlave, is('antiRefluxState', 1)],
    { extraDesc: text('exportControlDesc') },
  ),
  ctRate: number('directConnection.index.CTratio', '[1, 6000]', ':1', 1, [gridInverter, is('phase', 1)]),
  MaxOutputPower: choice(
    text('maxOutputPower'),
    options(explained(0, text('rated')), explained(1, text('overLoad')), explained(2, text('underLoad'))),
    undefined,
    { extraDesc: text('maxOutputPowerDesc') },
  ),
  DIPortSetting: choice('DIPortSetting', options([0, text('off')], [1, text('DRM')], [2, text('RCR')])),
  Switch_14a: toggle('Switch_14a', sinceFirmware('Switch_14a', [storageInverter]), {
    extraDesc: 'swicth14aTips',
    stepVersionCheck: false,
  }),
  RCRMode: choice(
    'RCRMode',
    options([0, 'EmergencyStop.On'], [1, 'EmergencyStop.Off']),
    sinceFirmware('RCRMode', [is('DIPortSetting', 2), storageInverter]),
    { type: 'RCRMode_picker', stepVersionCheck: false },
  ),
  RCRPercentDefault: rippleShare('diesel.defalut'),
  RCRPercentK1: rippleShare('K1'),
  RCRPercentK2: rippleShare('K2'),
  RCRPercentK3: rippleShare('K3'),
  RCRPercentK4: rippleShare('K4'),
} satisfies SettingTable;
