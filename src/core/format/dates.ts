type DateKind = 'day' | 'month' | 'year' | 'minutes' | 'seconds';

function patternOf(kind: DateKind, dateFormat: string): string {
  if (kind === 'year') return 'YYYY';
  if (kind === 'month') return dateFormat.startsWith('Y') ? 'YYYY.MM' : 'MM.YYYY';
  if (kind === 'minutes') return `HH:mm ${dateFormat}`;
  if (kind === 'seconds') return `HH:mm:ss ${dateFormat}`;
  return dateFormat;
}

/** A date such as "2024-05-20", "2024-05" or "2024" as the user writes dates; the time is midnight. */
export function formatDateString(date: string, kind: DateKind = 'day', dateFormat = 'YYYY-MM-DD'): string {
  if (!date) return '';
  const [year, month = '', day = ''] = date.split('-');
  return patternOf(kind, dateFormat)
    .replace('YYYY', year)
    .replace('MM', month)
    .replace('DD', day)
    .replace(/HH|mm|ss/g, '00');
}

/** The phone's present offset from UTC, such as "UTC+08:00". */
export function getUTCOffsetFull(): string {
  const minutes = -new Date().getTimezoneOffset();
  const [hours, rest] = [Math.abs(minutes) / 60, Math.abs(minutes) % 60];
  const clock = [hours, rest].map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
  return `UTC${minutes < 0 ? '-' : '+'}${clock}`;
}
