import { store } from '@/core/store/store';
import type { AnnouncementV1 } from '../api/types';
import { getStorage, setStorage } from './storageV1';

const KEY = 'maintenanceSettingMap';
const HOUR = 3_600_000;

interface Reminder {
  /** The user has read the notice since it was last shown. */
  isClose: boolean;
  /** From then on it is shown again all the same, in milliseconds since 1970. */
  endTime: number;
}

type Reminders = Record<string, Reminder>;

const emailOf = () => String(store.getState().commonV1.userInfo.email);
const reminders = async () => (await getStorage<Reminders>(KEY)) ?? {};
const keep = (data: Reminders | null) => setStorage({ key: KEY, data });

/** Whether the maintenance notice is to be shown to this user now. Each user has read it for himself only. */
export async function isAnnouncementDue(): Promise<boolean> {
  const {
    existMaintenaceNotice,
    maintenanceInfo,
    hourGap = 0,
  }: AnnouncementV1 = store.getState().commonV1.announcement;
  if (!existMaintenaceNotice || !maintenanceInfo) {
    await keep(null);
    return false;
  }
  const known = await reminders();
  const own = known[emailOf()];
  if (own?.isClose && Date.now() < own.endTime) return false;
  if (!own || own.isClose) {
    await keep({ ...known, [emailOf()]: { isClose: false, endTime: Date.now() + hourGap * HOUR } });
  }
  return true;
}

export async function dismissAnnouncement(): Promise<void> {
  const known = await reminders();
  const own = known[emailOf()];
  if (own) await keep({ ...known, [emailOf()]: { ...own, isClose: true } });
}
