import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { dismissAnnouncement, isAnnouncementDue } from './announcementMemory';

const notice = { existMaintenaceNotice: true, maintenanceInfo: 'Down at night', hourGap: 24 };
const at = (time: string) => jest.setSystemTime(new Date(`2025-06-${time}`));
const as = (email: string, announcement: object = notice) =>
  store.dispatch(caseReducer.updateState({ userInfo: { email }, announcement }));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

test('a notice that was read comes back a day after it was shown, and at once to others or when it is a new one', async () => {
  as('ann@example.com');
  at('10T08:00:00');
  expect(await isAnnouncementDue()).toBe(true);
  at('10T20:00:00');
  expect(await isAnnouncementDue()).toBe(true);
  await dismissAnnouncement();
  expect(await isAnnouncementDue()).toBe(false);
  as('ben@example.com');
  expect(await isAnnouncementDue()).toBe(true);

  as('ann@example.com');
  at('11T07:59:59');
  expect(await isAnnouncementDue()).toBe(false);
  at('11T08:00:00');
  expect(await isAnnouncementDue()).toBe(true);

  await dismissAnnouncement();
  as('ann@example.com', {});
  expect(await isAnnouncementDue()).toBe(false);
  as('ann@example.com');
  expect(await isAnnouncementDue()).toBe(true);
});
