import { parseNumber } from '@/core/format/parseNumber';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { TextKey } from '@/i18n/dictionary';
import type { ParameterSettingMap, RawValues, SendItem, SettingConfigItem, SettingOptionV1 } from './types';
import {
  checkedValue,
  dealIntOrFloatData,
  hasReadableRule,
  isSameNumber,
  thousandsProblem,
  writtenNumber,
} from './valueRules';
import { isHidden } from './visibility';

/** What was changed, as it was typed or chosen, in the order of the changes. A switch that is on holds "1". */
export type Edits = Readonly<Record<string, string>>;

type TextOf = (code: string) => string;

/** What a page adds to the rules of the catalogue. */
export interface CommandRules {
  /** The settings that it shows, in their order. */
  codes: readonly string[];
  /** Shows them as the configuration wizard does. */
  isWizard?: boolean;
  /** Changes are written in the order of the codes, not in that in which they were made. */
  writesInOrder?: true;
  /** What was changed of a setting that gets hidden waits until it is shown again, where others drop it. */
  keepsHidden?: true;
  /** Whether a setting that the catalogue shows is shown here too. */
  shows?: (code: string, textOf: TextOf) => boolean;
  /** Whether a change is written although its setting is hidden. */
  writesHidden?: (code: string, edits: Edits) => boolean;
  /** What a change brings along. */
  couple?: (code: string, value: string, textOf: TextOf) => Edits | undefined;
  /** What is wrong with a value that its own rule allows. */
  check?: (code: string, textOf: TextOf) => TextKey | undefined;
}

/** A device, or one of its time groups, and what is to become of it. */
export interface CommandState {
  catalogue: ParameterSettingMap;
  /** Without a member for what is not known. */
  values: RawValues;
  edits: Edits;
}

const numberTypes = ['int', 'float', 'BigDecimal'];
export const isNumber = ({ settingValueType }: SettingConfigItem) => numberTypes.includes(settingValueType);

export function optionsOf({ settingValueDesc = '' }: SettingConfigItem, catalogue: ParameterSettingMap) {
  const list = catalogue[settingValueDesc];
  return (Array.isArray(list) ? list : []) as readonly SettingOptionV1[];
}

const optionOf = (item: SettingConfigItem, catalogue: ParameterSettingMap, value: string) =>
  optionsOf(item, catalogue).find(({ code }) => String(code) === value);

function heldText(item: SettingConfigItem, values: RawValues): string {
  const raw = values[item.settingCode];
  if (item.settingValueType === 'boolean' && raw !== undefined) return Number(raw) === 1 ? '1' : '0';
  return isNumber(item) ? dealIntOrFloatData(raw, item).value : String(raw ?? '');
}

/** What settings are about to hold: numbers as they would be written, empty where they are none. */
const textIn =
  ({ catalogue, values, edits }: CommandState): TextOf =>
  (code) => {
    const item = catalogue.settingMap?.[code];
    if (!item) return '';
    const typed = edits[code];
    if (typed === undefined) return heldText(item, values);
    return isNumber(item) ? (writtenNumber(typed, item) ?? '') : typed;
  };

function messageOf(state: CommandState, { check }: CommandRules, item: SettingConfigItem): string {
  const typed = state.edits[item.settingCode];
  const isTyped = typed !== undefined && isNumber(item);
  if (isTyped && typed && parseNumber(typed) === undefined) return i18nFormat('base.noNumber');
  const value = isTyped ? writtenNumber(typed, item) : heldText(item, state.values);
  const message = (isTyped && thousandsProblem(typed, item)) || (isNumber(item) && checkedValue({ ...item, value }));
  if (message) return message;
  if (isTyped && value === undefined) return i18nFormat('base.noNumber');
  const problem = check?.(item.settingCode, textIn(state));
  return problem ? i18nFormat(problem) : '';
}

/** What is not known may be written in any case. */
export function isHeld(item: SettingConfigItem | undefined, values: RawValues, typed: string): boolean {
  if (!item || values[item.settingCode] === undefined) return false;
  const held = heldText(item, values);
  return isNumber(item) ? isSameNumber(typed, held, item) : typed === held;
}

/** The value that is to be written; undefined when it is wrong or what the device holds already. */
function changeOf(state: CommandState, rules: CommandRules, code: string): string | undefined {
  const item = state.catalogue.settingMap?.[code];
  const typed = state.edits[code];
  if (!item || typed === undefined || isHeld(item, state.values, typed) || messageOf(state, rules, item))
    return undefined;
  return isNumber(item) ? writtenNumber(typed, item) : typed;
}

function isShown(state: CommandState, rules: CommandRules, code: string): boolean {
  const { catalogue, values } = state;
  if (rules.shows && !rules.shows(code, textIn(state))) return false;
  return !isHidden(code, { ...rules, catalogue, values, changeOf: (each) => changeOf(state, rules, each) });
}

const isWritten = (state: CommandState, rules: CommandRules, code: string) =>
  isShown(state, rules, code) || !!rules.writesHidden?.(code, state.edits);

/** Without what the device holds already, and without settings that are hidden, some of them by another one that goes. */
export function settled(state: CommandState, rules: CommandRules): Edits {
  const { catalogue, values, edits } = state;
  const kept = Object.entries(edits).filter(
    ([code, typed]) =>
      !isHeld(catalogue.settingMap?.[code], values, typed) && (rules.keepsHidden || isWritten(state, rules, code)),
  );
  if (kept.length === Object.keys(edits).length) return edits;
  return settled({ ...state, edits: Object.fromEntries(kept) }, rules);
}

/** One more change, with what it brings along. */
export function afterChange(state: CommandState, rules: CommandRules, code: string, value: string): Edits {
  const brought = rules.couple?.(code, value, textIn(state));
  return settled({ ...state, edits: { ...state.edits, [code]: value, ...brought } }, rules);
}

/**
 * What is to be written to a device that holds something else by now, with what the changes bring along there; nothing
 * when one of them has become wrong.
 */
export function changesFor(values: RawValues, state: CommandState, rules: CommandRules): SendItem[] | undefined {
  const now = { ...state, values };
  const brought = Object.entries(state.edits).map(([code, value]) => rules.couple?.(code, value, textIn(now)));
  const later = { ...now, edits: settled({ ...now, edits: Object.assign({}, ...brought, state.edits) }, rules) };
  const isWrong = getEditCommandList(state, rules).some(
    ({ settingCode }) => factsOf(later, rules, settingCode)?.message,
  );
  return isWrong ? undefined : getEditCommandList(later, rules);
}

/** What is to be written, each with its whole entry of the catalogue. */
export function getEditCommandList(state: CommandState, rules: CommandRules): SendItem[] {
  const codes = rules.writesInOrder ? rules.codes : Object.keys(state.edits);
  return codes.flatMap((code): SendItem[] => {
    const item = state.catalogue.settingMap?.[code];
    const value = changeOf(state, rules, code);
    if (!item || value === undefined || !isWritten(state, rules, code)) return [];
    if (item.settingValueType === 'boolean') return [{ ...item, value: Number(value) }];
    const option = isNumber(item) ? undefined : optionOf(item, state.catalogue, value);
    return [option ? { ...item, value: option.code, valueName: option.name } : { ...item, value }];
  });
}

/** They are set on pages of their own, which send at once: a row only leads there. */
const ownPages = ['hybirdworkmode', 'chargedischarge', 'onoffsetting'];

/** What a row shows of its setting. */
export interface CommandFacts {
  item: SettingConfigItem;
  /** As shown or typed. A switch that is on has "1", one of which nothing is known an empty text. */
  value: string;
  options: readonly SettingOptionV1[];
  /** The chosen one's. */
  name: string;
  message: string;
  /** Nobody can change it here. */
  isFixed: boolean;
}

export function factsOf(state: CommandState, rules: CommandRules, code: string): CommandFacts | undefined {
  const { catalogue } = state;
  const item = catalogue.settingMap?.[code];
  if (!item || !isShown(state, rules, code)) return undefined;
  const value = state.edits[code] ?? heldText(item, state.values);
  const isSetElsewhere = ownPages.includes(code) && item.settingValueType !== 'custom';
  return {
    item,
    value,
    options: optionsOf(item, catalogue),
    name: optionOf(item, catalogue, value)?.name ?? '',
    message: messageOf(state, rules, item),
    isFixed: !item.settable || !hasReadableRule(item) || isSetElsewhere,
  };
}

/** Whether something is typed that cannot be sent. */
export const hasMistake = (state: CommandState, rules: CommandRules): boolean =>
  Object.keys(state.edits).some((code) => !!factsOf(state, rules, code)?.message);
