import { dateText, dayOf } from './calendar';
import type { Message, Report } from './facts';

const hour = 3_600_000;
const day = 24 * hour;

export function seedMessages(now: number): Message[] {
  return [
    {
      id: 'msg-1',
      title: 'Planned maintenance',
      content: 'The service is unavailable on Sunday from 02:00 to 03:00.',
      time: now - 20 * hour,
    },
  ];
}

export function seedReports(now: number): Report[] {
  const report = (id: string, name: string, daysAgo: number, hasFailed = false): Report => ({
    id,
    accountId: 'user-1',
    name,
    deviceId: 'dev-1001',
    from: dateText(dayOf(now / 60_000) - daysAgo - 30),
    to: dateText(dayOf(now / 60_000) - daysAgo - 1),
    orderedAt: now - daysAgo * day,
    hasFailed,
  });
  return [report('report-2', 'Last month', 2), report('report-1', 'Month before', 33, true)];
}
