import { useState } from 'react';
import { useSubmit } from '@/core/fetch/useSubmit';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { DeviceRecordV1 } from '@/core/navigation/params/v1/records';
import type { RouteName } from '@/core/navigation/RouteParams';
import { navigate } from '@/core/navigation/rootNavigation';
import { showToast } from '@/core/toast/Toast';
import { getAutoTestPre } from '../api/deviceSetting';
import {
  afterChange,
  type CommandFacts,
  type CommandRules,
  type CommandState,
  changesFor,
  type Edits,
  factsOf,
  getEditCommandList,
  hasMistake,
  settled,
} from './commands';
import type { ParameterSettingMap, RawValues, SendItem, SettingConfigItem } from './types';

/** A row of a setting: what it shows, and the way to change it. */
export interface Command extends Omit<CommandFacts, 'isFixed'> {
  isLocked: boolean;
  change: (value: string) => void;
  /** Opens the page that sets it. */
  open?: () => void;
}

export interface Commands {
  /** Those that are shown, in the order of the codes. */
  rows: readonly Command[];
  /** Also for settings that are not among the codes. */
  rowOf: (code: string) => Command | undefined;
  /** Valid changes, in the order in which they were made. */
  changes: readonly SendItem[];
  /** The same for what the device holds by now; nothing when one of them has become wrong. */
  changesFor: (values: RawValues) => readonly SendItem[] | undefined;
  /** Something is typed that cannot be sent. */
  hasMistake: boolean;
  /** Drops all changes, or those of some settings. */
  reset: (codes?: readonly string[]) => void;
}

interface Source {
  /** Changes belong to it: of another one there are none yet. */
  key: string;
  deviceInfo: DeviceRecordV1;
  catalogue?: ParameterSettingMap;
  values?: RawValues | null;
  /** Something was sent since they were read: what shows a setting may be unknown. */
  isOutdated?: boolean;
  /** Changes from the start. */
  preset?: Edits;
  isLocked: boolean;
}

/** Whether the device can be tested now or has been. */
async function mayTest({ deviceSn }: DeviceRecordV1, isOnline: boolean): Promise<boolean> {
  const { deviceStatusAllow, isChecked } = (await getAutoTestPre({ deviceSn })) ?? {};
  return !!((isOnline && deviceStatusAllow) || isChecked);
}

/** Settings of a device, or of one of its time groups, with what the user has changed. */
export function useCommands(
  { key, deviceInfo, catalogue = {}, values, isOutdated, preset = {}, isLocked }: Source,
  rules: CommandRules,
): Commands {
  const [, run] = useSubmit();
  const [work, setWork] = useState<{ key: string; edits: Edits }>({ key, edits: preset });
  const before = work.key === key ? work.edits : preset;
  // Each reading may take some back for good, or a later one would bring them up again.
  const edits = values && !isOutdated ? settled({ catalogue, values, edits: before }, rules) : before;
  if (edits !== before) setWork({ key, edits });
  const state: CommandState = { catalogue, values: values ?? {}, edits };

  /** Whoever has gone on to another page meanwhile is not called back. */
  const isTestOpen = async () => {
    let isAllowed = false;
    const isKnown = await run(async () => {
      isAllowed = await mayTest(deviceInfo, !isLocked);
    });
    if (isKnown && !isAllowed) showToast({ title: i18nFormat('deviceStatusNotAllow'), duration: 3000 });
    return isKnown && isAllowed;
  };

  const opener = (
    { settingCode, forwardUrl, settingValueDesc = '', settable = false }: SettingConfigItem,
    value: string,
    name: string,
  ) =>
    forwardUrl
      ? async () => {
          if (settingCode === 'autoTest' && !(await isTestOpen())) return;
          const isOnline = !isLocked && settable;
          const params = { deviceInfo, isOnline, value, valueName: name, selectorKey: settingValueDesc };
          navigate(forwardUrl as RouteName, params as never);
        }
      : undefined;

  const rowOf = (code: string): Command | undefined => {
    const facts = factsOf(state, rules, code);
    if (!facts) return undefined;
    const { isFixed, ...shown } = facts;
    const isCustom = shown.item.settingValueType === 'custom';
    return {
      ...shown,
      isLocked: isLocked || isFixed,
      // Of several changes at once each builds on the one before.
      change: (value) =>
        setWork((before) => ({
          key,
          edits: afterChange({ ...state, edits: before.key === key ? before.edits : preset }, rules, code, value),
        })),
      open: isCustom ? opener(shown.item, shown.value, shown.name) : undefined,
    };
  };

  return {
    rows: rules.codes.flatMap((code) => rowOf(code) ?? []),
    rowOf,
    changes: isLocked ? [] : getEditCommandList(state, rules),
    changesFor: (now) => changesFor(now, state, rules),
    hasMistake: hasMistake(state, rules),
    reset: (codes) =>
      setWork((before) => {
        if (before.key !== key) return before;
        const kept = Object.entries(before.edits).filter(([code]) => codes && !codes.includes(code));
        return { key, edits: Object.fromEntries(kept) };
      }),
  };
}
