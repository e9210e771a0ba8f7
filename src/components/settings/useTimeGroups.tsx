import { type ReactNode, useState } from 'react';
import { type Fetched, useFetched } from '@/core/fetch/useFetched';
import { useLatest } from '@/core/fetch/useLatest';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import type { DeviceValues } from '@/device/capabilities/DeviceValues';
import { isOverMidnight } from '@/device/capabilities/timeOverlap';
import { timeToMinutes } from '@/device/capabilities/timeWords';
import type { RegisterAccess } from '@/device/settings/source';
import {
  enableWord,
  type GroupField,
  groupFields,
  groupsOf,
  renewedSwitches,
  type TimeGroup,
  type TimeGroupLayout,
} from '@/device/settings/timeGroups';
import type { TextKey } from '@/i18n/dictionary';
import { useCommandSheet } from './useCommandSheet';

/** Groups as read, with the switches as they are set on the page. */
export interface TimeGroups<Other extends GroupField> extends Fetched<readonly TimeGroup<Other>[]> {
  /** All that was read with them. */
  read: DeviceValues;
  /** Refuses groups that collide or have no length, with a toast. */
  toggle(group: TimeGroup<Other>): void;
  isChanged: boolean;
  /** Drops what was pressed and reads again; `reload` keeps it. */
  refresh(): Promise<void>;
  confirm(): Promise<void>;
  sheet: ReactNode;
}

/** What has become of writing since a reading: the word that the device has taken, or nothing certain. */
interface Written {
  since: unknown;
  word?: number;
}

const nothingRead: DeviceValues = {};

/** The periods of the day that a device holds, and which of them count. */
export function useTimeGroups<Other extends GroupField>(
  of: RegisterAccess,
  layout: TimeGroupLayout<Other>,
): TimeGroups<Other> {
  const { t } = useI18nFormat();
  const { value, ...fetched } = useFetched(
    `${of.key} ${layout.enable}`,
    (signal) => of.read(groupFields(layout), signal),
    { isEmpty: ({ values }) => !groupsOf(layout, values).length },
  );
  const [presses, setPresses] = useState<readonly string[]>([]);
  const [lastWritten, setWritten] = useState<Written>();
  const written = lastWritten?.since === value ? lastWritten : undefined;
  const isUnsure = written && written.word === undefined;
  const latest = useLatest(() => value);
  const { send, sheet } = useCommandSheet(of);

  const held =
    value && groupsOf(layout, { ...value.values, [layout.enable]: written?.word ?? value.values[layout.enable] });
  /** A press is for a group as the device has it, and over when somebody else has switched that or given it other times. */
  const pressOf = ({ number, startTime, endTime, wasOn }: TimeGroup<Other>) =>
    [of.key, number, startTime, endTime, wasOn].join(' ');
  const valid = held?.length ? presses.filter((press) => held.some((group) => pressOf(group) === press)) : presses;
  if (valid.length < presses.length) setPresses(valid);
  const groups = held?.map((group) => ({ ...group, isOn: group.wasOn !== valid.includes(pressOf(group)) }));
  // All are written again as long as nobody knows which ones the device has on.
  const changed = (groups ?? []).filter(({ isOn, wasOn }) => isUnsure || isOn !== wasOn);

  const toggle = (group: TimeGroup<Other>) => {
    const refuse = (reason: TextKey) => showToast({ title: t(reason), type: 'error', duration: 3000 });
    const { startTime, endTime } = group;
    const isWholeDay = layout.hasWholeDays && timeToMinutes(startTime) >= 0;
    // Two that meet over midnight may have been set elsewhere: one of them can be switched off.
    const mayMeet = (other: TimeGroup<Other>) => group.isOn && (isOverMidnight(group) || isOverMidnight(other));
    const others = groups?.filter((other) => other.isOn && other.number !== group.number && !mayMeet(other)) ?? [];
    if (!group.isOn && startTime === endTime && !isWholeDay) {
      refuse('directConnection.chargeManager.startAndEndTimeCannotRepeated');
    } else if (others.some((other) => layout.collide(group, other))) {
      refuse('directConnection.chargeManager.daySelectError');
    } else {
      const press = pressOf(group);
      setPresses(valid.includes(press) ? valid.filter((other) => other !== press) : [...valid, press]);
    }
  };

  const confirm = async () => {
    const lines = changed.map(({ number, isOn }) => ({
      code: layout.enable,
      title: `${t('timeGroupTitle')}${number}`,
      value: t(isOn ? 'paramsSetting.switchEnable' : 'paramsSetting.switchDisable'),
    }));
    let word = enableWord(groups ?? []);
    const renewed = renewedSwitches(
      layout,
      changed.map(({ number, isOn }) => ({ number, isOn })),
    );
    const valueFor = (now: DeviceValues) => {
      const value = renewed.valueFor(now);
      if (typeof value === 'number') word = value;
      return value;
    };
    const command = { field: layout.enable, value: word, lines, renewed: { ...renewed, valueFor } };
    const failed = await send([command], fetched.reload);
    // Whatever has become of it, the page shows what the device holds.
    setPresses([]);
    setWritten({ since: latest(), word: failed.length ? undefined : word });
    void fetched.reload();
  };

  return {
    ...fetched,
    value: groups,
    read: value?.values ?? nothingRead,
    toggle,
    // Whoever confirms has to see which ones are on by now. Without a new reading, only what lists all of them may be sent.
    isChanged: changed.length > 0 && !fetched.isAsking && (!fetched.hasFailed || !!isUnsure),
    refresh: () => {
      setPresses([]);
      return fetched.reload();
    },
    confirm,
    sheet,
  };
}
