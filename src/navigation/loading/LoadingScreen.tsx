import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadCommom } from '@/api/thunks/commonThunks';
import { navigate, navigationRef } from '@/core/navigation/rootNavigation';
import { StorageUtils, TOKEN, userInfo } from '@/core/session/sessionGlobals';
import { store } from '@/core/store/store';
import { getIpAddress } from '@/platform/network';
import * as splash from '@/platform/splash';
import { AppUpdateModal } from '@/screens/account/AppUpdateModal';
import { openHome } from '@/screens/account/openHome';
import appTheme from '@/theme/appTheme';
import { LoadingBackground } from '@/theme/pictures/LoadingBackground';
import { checkVersion } from './checkVersion';
import { chooseLanguage } from './chooseLanguage';
import { chooseSite } from './chooseSite';
import { getLocaleUserList } from './getLocaleUserList';
import { updateAppStore } from './updateAppStore';

/** The addresses that a datalogger gives out at its own access point. */
const accessPointAddress = /^10\.10\.\d{1,3}\.\d{1,3}$/;

/** One step of the start; a failure is noted and the start goes on. */
async function attempt(step: () => Promise<void>): Promise<void> {
  try {
    await step();
  } catch (error) {
    console.log('A step of the start failed:', error);
  }
}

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

/** What the first request and the first page need. */
async function prepare(): Promise<void> {
  await Promise.all([attempt(chooseSite), attempt(chooseLanguage)]);
  // Without a session the start ends at the login page: its code is read while there is time.
  if (!(await StorageUtils.get(TOKEN).catch(() => null))) require('@/screens/account/login/Login');
  getLocaleUserList();
  await attempt(updateAppStore);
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

/** The first page of every session: gets ready what all pages need, then opens the one where the user goes on. */
export default function LoadingScreen() {
  const [isUpdateShown, setUpdateShown] = useState(false);

  // Before the first picture is painted, so that the wait begins at once.
  useLayoutEffect(() => {
    const hiding = setTimeout(splash.hide, 500);
    // What needs no navigator is got ready while it is being waited for.
    const prepared = prepare();
    const waiting = setInterval(() => {
      if (!navigationRef.isReady()) return;
      clearInterval(waiting);
      void prepared
        .then(open)
        .then(setUpdateShown)
        // No first page needs the lists of countries and the like.
        .then(() => store.dispatch(loadCommom()));
    }, 300);
    return () => {
      clearTimeout(hiding);
      clearInterval(waiting);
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
