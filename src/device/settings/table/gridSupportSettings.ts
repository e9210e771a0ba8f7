import type { TextKey } from '@/i18n/dictionary';
import { number, toggle } from '../settingBuilders';
import { is, version } from '../settingConditions';
import type { SettingTable } from '../settingTypes';

// The title of each of these settings is its code.

const overvoltage = [version('arm >= 0.1')];
const reducingAtOvervoltage = [...overvoltage, is('OvervoltageLoadReductionEnable', 1)];
const voltage = (code: TextKey) => number(code, '[230.0, 276.0]', 'V', 10, reducingAtOvervoltage);
const voltagePower = (code: TextKey) => number(code, '[0.0, 100.0]', '%', 10, reducingAtOvervoltage);

const since118 = [version('arm >= 1.18')];
const reducingAtOverfrequency = [...since118, is('OverFrequencyLoadReductionEnableForFP', 1)];
const frequency = (code: TextKey) => number(code, '[50.00, 65.00]', 'Hz', 100, reducingAtOverfrequency);
const frequencyPower = (code: TextKey) => number(code, '[0.0, 100.0]', '%', 10, reducingAtOverfrequency);

const ridingThrough = [...since118, is('LowThroughEnable', 1)];
/** The register counts sixteenths of a volt of the peak voltage, 1.414 times the voltage shown. */
const throughVoltage = (code: TextKey) => number(code, '[11.5, 207]', 'V', 22.624, ridingThrough);
/** The register counts half milliseconds in 16 bits, and 65535 stands for none. */
const throughTime = (code: TextKey) => number(code, '[0, 32766]', 'ms', 2, ridingThrough);

/** How the inverter helps the grid: less power at overvoltage and overfrequency, staying on while the voltage dips. */
export const gridSupportSettings = {
  OvervoltageLoadReductionEnable: toggle('OvervoltageLoadReductionEnable', overvoltage),
  Voltage3ForPUCurve: voltage('Voltage3ForPUCurve'),
  Power3ForPUCurve: voltagePower('Power3ForPUCurve'),
  Voltage4ForPUCurve: voltage('Voltage4ForPUCurve'),
  Power4ForPUCurve: voltagePower('Power4ForPUCurve'),
  PUTimeConstant: number('PUTimeConstant', '[0.0, 60.0]', 's', 10, reducingAtOvervoltage),

  OverFrequencyLoadReductionEnableForFP: toggle('OverFrequencyLoadReductionEnableForFP', since118),
  OverFrequencyLoadReductionStartFrequencyForFP: frequency('OverFrequencyLoadReductionStartFrequencyForFP'),
  OverFrequencyLoadReductionStartFrequencyPowerForFP: frequencyPower(
    'OverFrequencyLoadReductionStartFrequencyPowerForFP',
  ),
  OverFrequencyLoadReductionEndFrequencyForFP: frequency('OverFrequencyLoadReductionEndFrequencyForFP'),
  OverFrequencyLoadReductionEndFrequencyPowerForFP: frequencyPower('OverFrequencyLoadReductionEndFrequencyPowerForFP'),
  OvershootSlope: number('OvershootSlope', '', '%/Hz', 1, reducingAtOverfrequency, { showOnly: true }),
  OverfrequencySagging: number('OverfrequencySagging', '', '%', 10, reducingAtOverfrequency, { showOnly: true }),
  RecoveryPowerFrequencyThresholdForFPOverFrequencyLoadReduction: frequency(
    'RecoveryPowerFrequencyThresholdForFPOverFrequencyLoadReduction',
  ),
  PowerRecoveryWaitingTimeForFPOverFrequencyLoadReduction: number(
    'PowerRecoveryWaitingTimeForFPOverFrequencyLoadReduction',
    '[0, 600]',
    's',
    1,
    reducingAtOverfrequency,
  ),
  PowerRecoverySlowLoadRateForFPOverFrequencyLoadReduction: number(
    'PowerRecoverySlowLoadRateForFPOverFrequencyLoadReduction',
    '[0.0, 100.0]',
    '%/min',
    10,
    reducingAtOverfrequency,
  ),

  LowThroughEnable: toggle('LowThroughEnable', since118),
  LowThroughEntryVoltage: number('LowThroughEntryVoltage', '[11.5, 230]', 'V', 22.624, ridingThrough),
  LowThroughVoltage1: throughVoltage('LowThroughVoltage1'),
  ProtectionTimeForLowThroughVoltage1: throughTime('ProtectionTimeForLowThroughVoltage1'),
  LowThroughVoltage2: throughVoltage('LowThroughVoltage2'),
  ProtectionTimeForLowThroughVoltage2: throughTime('ProtectionTimeForLowThroughVoltage2'),
  LowThroughVoltage3: throughVoltage('LowThroughVoltage3'),
  ProtectionTimeForLowThroughVoltage3: throughTime('ProtectionTimeForLowThroughVoltage3'),
  LowThroughVoltage4: throughVoltage('LowThroughVoltage4'),
  ProtectionTimeForLowThroughVoltage4: throughTime('ProtectionTimeForLowThroughVoltage4'),
  LowThroughVoltage5: throughVoltage('LowThroughVoltage5'),
  ProtectionTimeForLowThroughVoltage5: throughTime('ProtectionTimeForLowThroughVoltage5'),
} satisfies SettingTable;
