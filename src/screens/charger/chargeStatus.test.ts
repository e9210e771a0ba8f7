import { ChargeStatus, displayStatus } from './chargeStatus';

/** The orders that the home page offers. */
const offered = (status: string) =>
  Object.keys(ChargeStatus[status] ?? {})
    .filter((field) => field.startsWith('show'))
    .map((field) => field.slice('show'.length))
    .join(' ');

test.each<[string, Parameters<typeof displayStatus>[0]['csRunControlModelEnum'], string, string]>([
  ['CHARGING', 'FAST_CHARGE', 'CHARGING', 'NowStop ScheduleStart'],
  ['CHARGING', 'SCHEDULE_CHARGE', 'SCHEDULE_CHARGING', 'NowStart ScheduleStopAndCancel'],
  ['READY_TO_CHARGE', 'SCHEDULE_CHARGE', 'READY_TO_CHARGE', 'NowStart ScheduleStart'],
  ['SCHEDULE', 'SCHEDULE_CHARGE', 'SCHEDULE', 'NowStart ScheduleStop'],
  ['FAULT', 'SCHEDULE_CHARGE', 'SCHEDULE_FAULT', 'ScheduleStop'],
  ['FINISHED', null, 'FINISHED', 'ScheduleStart'],
  ['OFFLINE', 'GREEN_CHARGE', 'OFFLINE', ''],
  ['UPDATING', '', 'UPDATING', ''],
])('a charger in the state %s under %s', (chargerStatus, csRunControlModelEnum, status, orders) => {
  expect(displayStatus({ chargerStatus, csRunControlModelEnum })).toBe(status);
  expect(offered(status)).toBe(orders);
});
