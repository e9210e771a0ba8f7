import { InverterTypeEnum } from '@/core/enums/InverterTypeEnum';
import { is, isNot, version } from './settingConditions';
import type { SettingCondition, VersionRule } from './settingTypes';

// Conditions that several settings and layouts share.

export const gridInverter = is('deviceType', InverterTypeEnum.GRID_INVERTER);
export const storageInverter = is('deviceType', InverterTypeEnum.STORAGE_INVERTER);
export const threePhase = is('phase', 3);

/** The register `batteryMode` holds brand x 65536 + model; brand 3, model 0 stands for no battery. */
export const hasBattery = isNot('batteryMode', 3 * 65536);

export const versions = (...rules: VersionRule[]): readonly SettingCondition[] => rules.map(version);
