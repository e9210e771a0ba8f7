import type { ChargerBaseInfo } from '@/api/deviceApi';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';

export type ChargeModeName = 'FAST_CHARGE' | 'GREEN_CHARGE' | 'STOP_CHARGE' | 'SCHEDULE_CHARGE';

/** What a charger's home page shows in a state, and the orders that it offers there. */
export interface ChargerStatusRow {
  title: TextKey;
  color: string;
  des?: TextKey;
  icon: 'ready' | 'charging' | 'fault' | 'offline';
  /** Draws the mode cards grey; they can be chosen all the same. */
  disabled?: true;
  showNowStart?: true;
  showNowStop?: true;
  showScheduleStart?: true;
  showScheduleStop?: true;
  showScheduleStopAndCancel?: true;
}

const notPlugged = {
  title: 'charging.status.notplugged',
  color: ink.warning,
  des: 'charging.status.notplugged.des',
  icon: 'ready',
  disabled: true,
} as const;
const fault = {
  title: 'charging.status.fault',
  color: ink.error,
  des: 'charging.status.fault.des',
  icon: 'fault',
  disabled: true,
} as const;
const charging = {
  title: 'charging.status.charging',
  color: ink.good,
  des: 'charging.status.chargin.des',
  icon: 'charging',
} as const;

/** By `displayStatus`. */
export const ChargeStatus: Readonly<Record<string, ChargerStatusRow | undefined>> = {
  CHARGER_NOT_PLUGGED: { ...notPlugged, showScheduleStart: true },
  READY_TO_CHARGE: {
    title: 'charging.status.ready',
    color: ink.violet,
    icon: 'ready',
    showNowStart: true,
    showScheduleStart: true,
  },
  FAULT: { ...fault, showScheduleStart: true },
  OFFLINE: { title: 'charging.status.off', color: ink.weak, icon: 'offline', disabled: true },
  FINISHED: {
    title: 'charging.status.finish',
    color: ink.violet,
    des: 'charging.status.finish.des',
    icon: 'ready',
    disabled: true,
    showScheduleStart: true,
  },
  CHARGING: { ...charging, showNowStop: true, showScheduleStart: true },
  SCHEDULE: {
    title: 'charging.status.schedule',
    color: ink.violet,
    des: 'charging.status.schedule.des',
    icon: 'ready',
    showNowStart: true,
    showScheduleStop: true,
  },
  SCHEDULE_CHARGING: { ...charging, showNowStart: true, showScheduleStopAndCancel: true },
  SCHEDULE_FAULT: { ...fault, showScheduleStop: true },
  SCHEDULE_CHARGER_NOT_PLUGGED: { ...notPlugged, showScheduleStop: true },
};

const differsBySchedule = ['FAULT', 'CHARGING', 'CHARGER_NOT_PLUGGED'];

/** The state by which the pages tell what a charger does: some of them mean something else while it follows its schedule. */
export function displayStatus(record: Partial<ChargerBaseInfo>): string {
  const { chargerStatus = '', csRunControlModelEnum } = record;
  const isOther = csRunControlModelEnum === 'SCHEDULE_CHARGE' && differsBySchedule.includes(chargerStatus);
  return isOther ? `SCHEDULE_${chargerStatus}` : chargerStatus;
}

/** `type` 1 is charging now, 2 by schedule; `mode` is the mode card: 1 fast, 2 green. */
export const ChargeMode: Readonly<Record<ChargeModeName, { type: 1 | 2; mode: 1 | 2 }>> = {
  FAST_CHARGE: { type: 1, mode: 1 },
  GREEN_CHARGE: { type: 1, mode: 2 },
  STOP_CHARGE: { type: 1, mode: 1 },
  SCHEDULE_CHARGE: { type: 2, mode: 1 },
};

/** What the charger's registers call the two modes; no number of `ChargeMode`. */
export const runModes = { FAST_CHARGE: 2, GREEN_CHARGE: 3 } as const;

/** By run mode. */
export const modeText: Readonly<Record<number, TextKey | undefined>> = {
  2: 'charging.fastEcoMode',
  3: 'charging.green',
};
