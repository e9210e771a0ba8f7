import { useEffect, useEffectEvent, useState } from 'react';
import { loadCommom } from '@/api/thunks/commonThunks';
import { onDemand } from '@/components/kit/onDemand';
import { store } from '@/core/store/store';
import * as splash from '@/platform/splash';
import { LoadingBackground } from '@/theme/pictures/LoadingBackground';
import { fetchAfterStart } from '../fetchAfterStart';
import { type FirstPages, firstPages, sessionPages } from './firstPages';
import { prepared } from './prepared';
import { startTime } from './startTime';

const AppUpdateModal = onDemand(
  () =>
    (require('@/screens/account/AppUpdateModal') as typeof import('@/screens/account/AppUpdateModal')).AppUpdateModal,
);

/** From the client's first code on, in milliseconds: until then nothing is asked of the cloud. */
const FIRST_REQUEST = 300;

/** What only later pages need: read when the first one is drawn. */
function loadTheRest(): void {
  fetchAfterStart();
  store.dispatch(loadCommom());
}

/** Stands in front until it is known with which pages the session opens. */
export function LoadingScreen({ onOpen }: { onOpen: (pages: FirstPages) => void }) {
  const [isUpdateShown, setUpdateShown] = useState(false);
  const open = useEffectEvent((pages: FirstPages) => {
    onOpen(pages);
    requestAnimationFrame(() => setTimeout(loadTheRest));
  });

  useEffect(() => {
    const hiding = setTimeout(splash.hide, 500);
    const waiting = setTimeout(
      async () => {
        await prepared;
        const pages = await firstPages();
        if (pages) open(pages);
        else setUpdateShown(true);
      },
      startTime + FIRST_REQUEST - performance.now(),
    );
    return () => {
      clearTimeout(waiting);
      clearTimeout(hiding);
      splash.hide();
    };
  }, []);

  const closeUpdate = () => {
    setUpdateShown(false);
    void sessionPages().then(open);
  };

  return (
    <>
      <LoadingBackground />
      <AppUpdateModal visible={isUpdateShown} onClose={closeUpdate} />
    </>
  );
}
