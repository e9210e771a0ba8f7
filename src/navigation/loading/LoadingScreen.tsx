import { useEffect, useState } from 'react';
import { onDemand } from '@/components/kit/onDemand';
import { useStore } from '@/core/store/store';
import * as splash from '@/platform/splash';
import { LoadingBackground } from '@/theme/pictures/LoadingBackground';
import { type FirstPages, firstPages, sessionPages } from './firstPages';
import { prepared } from './prepared';
import { startTime } from './startTime';

const AppUpdateModal = onDemand(
  () =>
    (require('@/components/update/AppUpdateModal') as typeof import('@/components/update/AppUpdateModal'))
      .AppUpdateModal,
);

/** So long after its start the client first asks the cloud for something, in milliseconds. */
const FIRST_REQUEST = 300;

/** Stands in front until it is known with which pages the session opens. */
export function LoadingScreen({ onOpen }: { onOpen: (pages: FirstPages) => void }) {
  const { lastVersion, downloadUrl } = useStore(({ app }) => app);
  const [isUpdateShown, setUpdateShown] = useState(false);

  useEffect(() => {
    const hiding = setTimeout(splash.hide, 500);
    const waiting = setTimeout(
      async () => {
        await prepared;
        const pages = await firstPages();
        if (pages) onOpen(pages);
        else setUpdateShown(true);
      },
      startTime + FIRST_REQUEST - performance.now(),
    );
    return () => {
      clearTimeout(waiting);
      clearTimeout(hiding);
      splash.hide();
    };
  }, [onOpen]);

  const closeUpdate = () => {
    setUpdateShown(false);
    void sessionPages().then(onOpen);
  };

  return (
    <>
      <LoadingBackground />
      <AppUpdateModal visible={isUpdateShown} version={lastVersion} downloadUrl={downloadUrl} onClose={closeUpdate} />
    </>
  );
}
