/*
 * Makes the messages, ordered reports and firmware upgrades that exist from the start, all dated
 * back from the given moment. Reports belong to accounts by their seeded ids, while upgrades are
 * derived from the inverters of the stations passed in.
 */
import { dateText, dayOf } from './calendar';
import type { Message, Report, Upgrade } from './facts';
import type { Station } from './Station';

const hour = 3_600_000;
const day = 24 * hour;

export function seedMessages(now: number): Message[] {
  return [
    {
      id: 'msg-2',
      title: 'New in this version',
      content:
        'The history of each device can now be exported for up to eight days at once. Choose the values you need, and the service tells you when the file is ready.',
      time: now - 12 * day,
    },
    {
      id: 'msg-1',
      title: 'Planned maintenance',
      content: 'The service is unavailable on Sunday from 02:00 to 03:00.',
      time: now - 20 * hour,
    },
  ];
}

export function seedReports(now: number): Report[] {
  // Covers the 30 whole UTC days before the order: with daysAgo 2 it runs from 32 to 3 days ago
  // and was ordered 2 days ago. The device is the first that seedStations numbers, the hybrid
  // inverter of the lane.
  const report = (accountId: string, id: string, name: string, daysAgo: number, hasFailed = false): Report => ({
    id,
    accountId,
    name,
    deviceId: 'dev-1001',
    from: dateText(dayOf(now / 60_000) - daysAgo - 30),
    to: dateText(dayOf(now / 60_000) - daysAgo - 1),
    orderedAt: now - daysAgo * day,
    hasFailed,
  });
  // Ids go on from report-3, as the owner's two reports have the first numbers. The newest is
  // "Month 24", 3 days old; the one before it, 33 days old, has failed.
  const monthly = Array.from({ length: 24 }, (_, i) =>
    report('user-2', `report-${i + 3}`, `Month ${24 - i}`, 30 * i + 3, i === 1),
  );
  return [
    report('user-1', 'report-2', 'Last month', 2),
    report('user-1', 'report-1', 'Month before', 33, true),
    ...monthly,
  ];
}

/** Every inverter got its firmware this way, one after the other. The first attempt failed. */
export function seedUpgrades(now: number, stations: Station[]): Upgrade[] {
  const inverters = stations.flatMap((station) => station.inverters);
  // The first serial is listed twice, for the failed attempt and its repetition. Three inverters
  // thus give four tasks, ordered 4, 3, 2 and 1 days ago, and the reversal puts the newest first.
  return inverters
    .flatMap(({ serial }, place) => (place ? [serial] : [serial, serial]))
    .map((serial, place, { length }) => ({
      id: `task-${place + 1}`,
      serial,
      orderedAt: now - (length - place) * day,
      before: 'V5.10-4.28',
      after: 'V5.17-4.32',
      hasFailed: place === 0,
    }))
    .reverse();
}
