import { i18nFormat } from '@/core/i18n/i18nCore';
import { timeToMinutes, wordOfTime } from '@/device/capabilities/timeWords';
import { chargerTimes } from '@/device/settings/chargerTimes';
import type { Command } from '@/device/settings/commandTypes';
import { fieldOf, switchOn, type TimeGroup } from '@/device/settings/timeGroups';
import type { TextKey } from '@/i18n/dictionary';
import { modeText } from './chargeStatus';

type Groups = readonly TimeGroup<'cprunmode'>[];

/** A group as the user has set it. */
export interface ChangedGroup {
  number: number;
  startTime: string;
  endTime: string;
  /** None while the user has not chosen one. */
  runMode?: number;
}

/** Why the group cannot be written. */
export function refusalOf({ number, startTime, endTime, runMode }: ChangedGroup, groups: Groups): TextKey | undefined {
  if (!runMode) return 'selectChargeModeTypeInfo';
  if (timeToMinutes(startTime) === timeToMinutes(endTime)) {
    return 'directConnection.chargeManager.startAndEndTimeCannotRepeated';
  }
  const others = groups.filter((group) => group.wasOn && group.number !== number);
  if (others.some((other) => chargerTimes.collide({ startTime, endTime }, other)))
    return 'directConnection.chargeManager.daySelectError';
  return undefined;
}

/** What writes the group, which also switches it on. */
export function commandsOf({ number, startTime, endTime, runMode = 0 }: ChangedGroup, groups: Groups): Command[] {
  const line = (field: ReturnType<typeof fieldOf>, value: number, title: TextKey, text: string): Command => ({
    field,
    value,
    lines: [{ code: field, title: i18nFormat(title), value: text }],
  });
  const caption = modeText[runMode];
  return [
    switchOn(chargerTimes, { number, startTime, endTime }, groups),
    line(
      fieldOf(chargerTimes.start, number),
      wordOfTime(startTime),
      'directConnection.quickSetting.startTime',
      startTime,
    ),
    line(fieldOf(chargerTimes.end, number), wordOfTime(endTime), 'directConnection.quickSetting.endTime', endTime),
    line(fieldOf('cprunmode', number), runMode, 'chanrgingMode', caption ? i18nFormat(caption) : ''),
  ];
}
