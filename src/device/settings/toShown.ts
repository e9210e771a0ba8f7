import { ByteUtil } from '../protocol/ByteUtil';
import { keepDecimalsHttp } from '../protocol/registerModel';
import { shownExportLimit } from './exportLimit';
import { protectionMilliseconds } from './protectionPeriods';
import { forDevice } from './settingTexts';
import type { NumberSetting, SettingContext, SettingDefinition } from './settingTypes';

function shownNumber(setting: NumberSetting, register: number, context: SettingContext): string | number {
  if (setting.conversion === 'exportLimit') return shownExportLimit(register, context) ?? '--';
  if (setting.conversion === 'protectionPeriods') {
    return protectionMilliseconds(register, { safetySetting: context.read('safetySetting') });
  }
  const scale = { startAddress: 0, size: 1, type: 'I', gain: String(setting.settingValueCoeff) };
  return keepDecimalsHttp(register, scale, forDevice(setting.settingValueDesc, context));
}

/** A register value as it is shown: a number with decimals as text, choices and switches as they are. */
export function toShown(setting: SettingDefinition, register: number, context: SettingContext): string | number {
  if (setting.type === 'ipv4') return new ByteUtil().numToUint8Array(register, 4).join('.');
  return 'settingValueCoeff' in setting ? shownNumber(setting, register, context) : register;
}
