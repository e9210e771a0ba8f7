import dayjs from 'dayjs';
import { store } from '@/core/store/store';
import type { OrgVO } from '../api/types';

type TimeKind = 'day' | 'month' | 'year' | 'minutes' | 'seconds';

/** The organisation's pattern has a word for the time and one for the date, in either order. */
export function datePattern({ timeFormat }: OrgVO): string {
  const [first, second] = String(timeFormat ?? '').split(' ');
  return ((second === 'HH:mm:ss' ? first : second) || 'DD.MM.YYYY').toUpperCase();
}

function patternOf(value: string | number, dates: string, kind?: TimeKind): string {
  if (kind === 'year') return 'YYYY';
  if (kind === 'month') return dates.replace(/[^A-Z]D+|D+[^A-Z]/, '');
  if (kind === 'minutes') return `HH:mm ${dates}`;
  if (kind === 'seconds' || (!kind && String(value).includes(' '))) return `HH:mm:ss ${dates}`;
  return dates;
}

/** The texts that tell a time: others would be read as some time all the same. */
const forms = /^\d{4}(-\d\d-\d\d([ T]([01]\d|2[0-3])(:[0-5]\d){2}.*)?)?$/;

/** Days that there are none of would roll over into the next month, or into another century. */
function isReal(value: string | number): boolean {
  const [day] = /^\d{4}-\d\d-\d\d/.exec(String(value)) ?? [];
  return (typeof value === 'number' || forms.test(value)) && (!day || dayjs(day).format('YYYY-MM-DD') === day);
}

/** A date, a time or milliseconds as the user's organisation writes them; what can't be read comes back as it is. */
export function customTimeFormatV1(value: string | number | null | undefined, kind?: TimeKind): string {
  const org: OrgVO | null = store.getState().commonV1.orgInfo;
  if (!value || !org) return '';
  const moment = kind === 'month' ? `${value}`.slice(0, 7).concat('-01') : value;
  const time = dayjs(moment);
  // A year is never cut.
  const dates = datePattern(org).replace(/Y+/, 'YYYY');
  return time.isValid() && isReal(moment) ? time.format(patternOf(value, dates, kind)) : String(value);
}
