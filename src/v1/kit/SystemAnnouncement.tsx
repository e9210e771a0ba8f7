import { useEffect, useState } from 'react';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import type { AnnouncementV1 } from '../api/types';
import { dismissAnnouncement, isAnnouncementDue } from '../core/announcementMemory';
import { Notify } from './Notify';
import { tell } from './questions';

/** The server's maintenance notice above a page, until this user has read it. */
export function SystemAnnouncement() {
  const { t } = useI18nFormat();
  const { maintenanceInfo = '' } = useStore(({ commonV1 }) => commonV1.announcement as AnnouncementV1);
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    void isAnnouncementDue().then(setShown);
  }, []);

  const read = async () => {
    setShown(false);
    await tell(t('systemMaintenance'), maintenanceInfo);
    await dismissAnnouncement();
  };

  return isShown && <Notify text={maintenanceInfo.replaceAll('\n', ' ')} duration={60_000} onClose={read} />;
}
