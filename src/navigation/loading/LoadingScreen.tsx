import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadCommom } from '@/api/thunks/commonThunks';
import { onDemand } from '@/components/kit/onDemand';
import { navigate, navigationRef } from '@/core/navigation/rootNavigation';
import { StorageUtils, TOKEN, userInfo } from '@/core/session/sessionGlobals';
import { store } from '@/core/store/store';
import { getIpAddress } from '@/platform/network';
import * as splash from '@/platform/splash';
import { openHome } from '@/screens/account/openHome';
import appTheme from '@/theme/appTheme';
import { LoadingBackground } from '@/theme/pictures/LoadingBackground';
import { fetchAfterStart } from '../fetchAfterStart';
import { checkVersion } from './checkVersion';
import { prepared } from './prepared';
import { startTime } from './startTime';

const AppUpdateModal = onDemand(
  () =>
    (require('@/screens/account/AppUpdateModal') as typeof import('@/screens/account/AppUpdateModal')).AppUpdateModal,
);

/** The addresses that a datalogger gives out at its own access point. */
const accessPointAddress = /^10\.10\.\d{1,3}\.\d{1,3}$/;

/** From the client's first code on, the navigator is asked this often, in milliseconds, whether it is ready. */
const TICK = 300;

async function openSession(): Promise<void> {
  const token = await StorageUtils.get(TOKEN).catch(() => null);
  if (typeof token !== 'string' || !token) {
    navigate('login');
    return;
  }
  userInfo.tokenVal = token;
  const detail = await StorageUtils.get('userDetail').catch(() => null);
  openHome(detail?.userType);
}

/** Opens the page where the user goes on; true when a newer version is to be told of first. */
async function open(): Promise<boolean> {
  const address = await getIpAddress().catch(() => null);
  if (accessPointAddress.test(address ?? '')) {
    navigate('directConnection/login', { from: 'loadingPage' });
    return false;
  }
  if (await checkVersion()) return true;
  await openSession();
  return false;
}

function loadTheRest(): void {
  fetchAfterStart();
  store.dispatch(loadCommom());
}

/** The first page of every session: gets ready what all pages need, then opens the one where the user goes on. */
export default function LoadingScreen() {
  const [isUpdateShown, setUpdateShown] = useState(false);

  useEffect(() => {
    const hiding = setTimeout(splash.hide, 500);
    const look = () => {
      if (navigationRef.isReady()) {
        void prepared
          .then(open)
          .then(setUpdateShown)
          // The first page is drawn before what only later ones need is read.
          .then(() => requestAnimationFrame(() => setTimeout(loadTheRest)));
      } else waiting = setTimeout(look, TICK);
    };
    let waiting = setTimeout(look, startTime + TICK - performance.now());
    return () => {
      clearTimeout(hiding);
      clearTimeout(waiting);
    };
  }, []);

  const closeUpdate = () => {
    setUpdateShown(false);
    void openSession();
  };

  return (
    <View style={styles.page}>
      <LoadingBackground />
      <AppUpdateModal visible={isUpdateShown} onClose={closeUpdate} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: appTheme.gapColor } });
