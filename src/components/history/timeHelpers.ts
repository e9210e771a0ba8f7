import type { TextKey } from '@/i18n/dictionary';

/** A date pattern such as "DD.MM.YYYY" without its day, or without day and month. */
export function getDateFormatByDateType(format: string, dateType: string): string {
  if (dateType === 'month') return format.replace(/[^YMD]DD|DD[^YMD]?/, '');
  if (dateType === 'year') return format.replace(/[^YMD]?DD[^YMD]?/, '').replace(/[^YMD]?MM[^YMD]?/, '');
  return format;
}

/** Year, month, day and time of a point, with or without separators. */
const pointParts = /^(\d{4})[-/.]?(\d{1,2})?[-/.]?(\d{1,2})?(?: (\d{1,2}:\d{2}))?/;

/**
 * Names one point of a history chart in the user's date format.
 * The text is taken apart and put together again, never turned into a moment: the phone's clock may skip that hour.
 */
export function formatTime(
  date: string,
  label: string,
  dateType: string,
  dateFormat: string,
  withClock = true,
): string {
  if (dateType === 'toDate' || dateType === 'ALL_YEAR') return label;
  const hasClock = dateType === 'day' && withClock;
  const parts = pointParts.exec(hasClock ? `${date} ${label}` : date.replace(/[.-]/, '') + label);
  if (!parts) return label;

  const [, year, month = '01', day = '01', clock = '00:00'] = parts;
  const text = (dateType === 'year' ? getDateFormatByDateType(dateFormat, 'month') : dateFormat)
    .replace('YYYY', year)
    .replace('MM', month.padStart(2, '0'))
    .replace('DD', day.padStart(2, '0'));
  return hasClock ? `${clock.padStart(5, '0')} ${text}` : text;
}

const STEP = 5 * 60;

function secondsOf(clock: string): number {
  const [hours, minutes, seconds = 0] = clock.split(':').map(Number);
  return (hours * 60 + minutes) * 60 + seconds;
}

const clockOf = (seconds: number): string =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, '0'))
    .join(':');

/** Every five-minute point of periods such as "08:00:00-10:00:00"; the end of a period is no point of it. */
export const generateTimeArray = (periods: readonly string[]): string[] =>
  periods.flatMap((period) => {
    const [start, end] = period.split('-');
    const points = [start];
    for (let point = secondsOf(start) + STEP; point <= secondsOf(end) - 60; point += STEP) points.push(clockOf(point));
    return points;
  });

interface ToUMode {
  /** Marks a point that lies in the mode. */
  backgroundColor: string;
  /** Fills the time that the mode takes up. */
  color: string;
  text: TextKey;
}

/** Time-of-use modes by the codes that chart replies carry. */
export const toUModeMap = {
  GENERAL_MODE: {
    backgroundColor: '#81ABFF',
    color: 'rgba(228, 236, 255, 1)',
    text: 'directConnection.quickSetting.generalMode',
  },
  BATTERY_CHARGE: { backgroundColor: '#EBE574', color: 'rgba(249, 248, 218, 1)', text: 'toU.batteryCharging' },
  PH_CHARGE: { backgroundColor: '#FF7B7B', color: 'rgba(255, 227, 227, 1)', text: 'toU.batteryForceCharge' },
  OVERLOAD: { backgroundColor: '#CF93FF', color: 'rgba(243, 227, 255, 1)', text: 'toU.peakShift' },
  FIRST_UP: { backgroundColor: '#91EC7C', color: 'rgba(224, 244, 219, 1)', text: 'toU.feedIn' },
  BATTER_DISCHARGE: { backgroundColor: '#9CF1F9', color: 'rgba(234, 251, 252, 1)', text: 'toU.batteryDischarge' },
} satisfies Record<string, ToUMode>;

/**
 * The same modes on price charts, where the two ways of charging the battery have each other's colours.
 * `darkColor` marks the time under the finger.
 */
export const priceModeMap = {
  GENERAL_MODE: { ...toUModeMap.GENERAL_MODE, darkColor: '#548CF5' },
  BATTERY_CHARGE: { text: toUModeMap.BATTERY_CHARGE.text, backgroundColor: '#FF7B7B', darkColor: '#E45454' },
  PH_CHARGE: { text: toUModeMap.PH_CHARGE.text, backgroundColor: '#EBE574', darkColor: '#BFB508' },
  OVERLOAD: { ...toUModeMap.OVERLOAD, darkColor: '#BB67FF' },
  FIRST_UP: { ...toUModeMap.FIRST_UP, darkColor: '#70D95A' },
  BATTER_DISCHARGE: { ...toUModeMap.BATTER_DISCHARGE, darkColor: '#1998A2' },
};
