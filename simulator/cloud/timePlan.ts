import type { TimePlan } from '../plant/facts';

/** Work modes by register value, under the names of the charts. */
const modes: Record<number, string> = {
  1025: 'GENERAL_MODE',
  1026: 'BATTERY_CHARGE',
  1027: 'PH_CHARGE',
  1028: 'OVERLOAD',
  1029: 'FIRST_UP',
  1030: 'BATTER_DISCHARGE',
};
const registers = { plan: '53071', group: '53072', isEnabled: '53073', start: '53074', end: '53075', mode: '53076' };

const number = (hex: string) => Number.parseInt(hex, 16);
export const modeName = (hex: string) => modes[number(hex)];

/** "081E" is 08:30. */
const clockTime = (hex: string) =>
  `${[hex.slice(0, 2), hex.slice(2, 4)].map((part) => String(number(part)).padStart(2, '0')).join(':')}:00`;

/** What a device holds after a command: groups that it does not list stay as they are. */
export function planAfter(held: TimePlan | undefined, { params, interval }: Omit<TimePlan, 'since'>, since: number) {
  const groups = [...(held?.params ?? []), ...params].map((group) => {
    const name = `${number(group[registers.plan])} ${number(group[registers.group] ?? '0')}`;
    return [name, group] as const;
  });
  return { params: [...new Map(groups).values()], interval, since };
}

/** The time-of-use periods that a day's chart marks. */
export function markedPeriods(plan: TimePlan | undefined, day: number) {
  if (!plan || day < plan.since) return [];
  return plan.params
    .filter((period) => number(period[registers.isEnabled]) === 1 && number(period[registers.plan]) === 1)
    .map((period) => ({
      modeCode: modeName(period[registers.mode]),
      timeArray: [`${clockTime(period[registers.start])}-${clockTime(period[registers.end])}`],
    }));
}
