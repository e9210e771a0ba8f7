import { decimalFormatter, inUnit } from '@/core/format/formatHelpers';
import { i18nFormat, textKey } from '@/core/i18n/i18nCore';
import type { TextKey } from '@/i18n/dictionary';
import { readableText } from '../protocol/byteText';
import type { RegisterField } from '../protocol/registerAddressMap';
import type { Command, SendLine, SettingEdits } from './commandTypes';
import { customSwitchWord, usedSwitchBits } from './customSwitchWord';
import { isScanned, renewedScan, scannedInputs } from './pvInputs';
import { rulesFor } from './settingRules';
import { settingTexts } from './settingTexts';
import type { SettingCode, SettingContext, SettingDefinition, SwitchBit } from './settingTypes';
import { toRegister } from './toRegister';

type Shown = string | number;

function shownText(setting: SettingDefinition, shown: Shown, context: SettingContext): string {
  const { unit, options } = settingTexts(setting, context);
  const option = options.find(({ value }) => String(value) === String(shown));
  if (option) return i18nFormat(textKey(option.text));
  if ('isPassword' in setting) return '•'.repeat(readableText(String(shown)).length);
  if (!('settingValueCoeff' in setting)) return readableText(String(shown));
  const number = decimalFormatter(shown);
  if (setting.conversion === 'protectionPeriods') {
    const periods = toRegister(setting, shown, context);
    return periods === undefined ? `${number}ms` : `${number}ms (${periods}Prd)`;
  }
  return unit ? inUnit(number, unit) : number;
}

function lineOf(code: SettingCode, setting: SettingDefinition, shown: Shown, context: SettingContext): SendLine {
  const { title } = settingTexts(setting, context);
  return { code, title: i18nFormat(textKey(title)), value: shownText(setting, shown, context) };
}

/** One register for all PV inputs, one line for each that changes. */
function scanCommand(word: Shown, context: SettingContext, isUnsure: boolean): Command {
  const { sn, read } = context;
  const inputs = scannedInputs(sn);
  const changed = inputs.filter((input) => isScanned(word, input) !== isScanned(read('MPPTScanning'), input));
  // Where it is not certain what the device holds, it gets all that is shown.
  const written = isUnsure || !changed.length ? inputs : changed;
  const lines = written.map((input) => ({
    code: 'MPPTScanning',
    title: i18nFormat(textKey(`directConnection.inverterRoleSetting.MPPTScanning${input}`)),
    value: i18nFormat(isScanned(word, input) ? 'paramsSetting.switchOn' : 'paramsSetting.switchOff'),
  }));
  // The other inputs would go off when the device has not told of them.
  if ((read('MPPTScanning') ?? '') === '') return { field: 'MPPTScanning', value: Number.NaN, lines };
  return { field: 'MPPTScanning', value: Number(word), lines, renewed: renewedScan(Number(word), written, context) };
}

/** What is to be written for changes of these settings, in their order; first what the rules add. */
export function commandsOf<Code extends SettingCode>(
  codes: readonly Code[],
  edits: SettingEdits,
  settingMap: Readonly<Record<Code, SettingDefinition>>,
  context: SettingContext,
  unsure: readonly SettingCode[] = [],
): Command[] {
  const changed = codes.flatMap((code) => {
    const shown = edits[code];
    return shown === undefined ? [] : [{ code, setting: settingMap[code], shown }];
  });
  const isBit = ({ code }: { code: SettingCode }) => usedSwitchBits.includes(code as SwitchBit);
  const bits = changed.filter(isBit);
  const along = rulesFor(changed.map(({ code }) => code)).flatMap((rule) => rule.alongWith?.(edits, context) ?? []);

  const commands = changed
    .filter((change) => !isBit(change))
    .map(({ code, setting, shown }): Command => {
      if (code === 'MPPTScanning') return scanCommand(shown, context, unsure.includes(code));
      const field = (setting.submitSettingCode ?? code) as RegisterField;
      const value = toRegister(setting, shown, context) ?? Number.NaN;
      return { field, value, lines: [lineOf(code, setting, shown, context)] };
    });
  if (!bits.length) return [...along, ...commands];

  const read = Object.fromEntries(usedSwitchBits.map((code) => [code, context.read(code)]));
  const word = customSwitchWord(read, Object.fromEntries(bits.map(({ code, shown }) => [code, shown])));
  const lines = bits.map(({ code, setting, shown }) => lineOf(code, setting, shown, context));
  return [...along, { field: 'customSwitch', value: word, lines }, ...commands];
}

/** Why these changes cannot be sent. */
export function refusalOf(edits: SettingEdits, context: SettingContext): TextKey | undefined {
  const codes = Object.keys(edits) as SettingCode[];
  return rulesFor(codes)
    .map((rule) => rule.refuse?.(edits, context))
    .find(Boolean);
}
