import { myStyleSheet } from '@/core/style/myStyleSheet';
import { createLog } from '@/platform/log';
import './loading/startTime';
import { useEffect, useState } from 'react';
import { Platform, StatusBar, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { iconFont } from '@/components/icons/iconFont';
import { settings } from '@/core/config/settings';
import i18n, { localI18n } from '@/core/i18n/i18nCore';
import { isLegacyRoute } from '@/core/navigation/isLegacyRoute';
import { navigationRef, useRouteName } from '@/core/navigation/rootNavigation';
import { directConnect, selectedDevice } from '@/core/session/sessionGlobals';
import { store } from '@/core/store/store';
import { Toast } from '@/core/toast/Toast';
import * as crashReports from '@/platform/crashReports';
import { keepLeftToRight } from '@/platform/direction';
import { noteArrival } from '@/platform/doubleTap';
import { loadFont } from '@/platform/fonts';
import { GestureRoot } from '@/platform/GestureRoot';
import { Layers } from '@/platform/layers';
import * as logFile from '@/platform/logFile';
import { NoticeProvider } from '@/platform/notices';
import * as splash from '@/platform/splash';
import { windowHeight, windowWidth } from '@/platform/windowSize';
import { linkColor } from '@/theme/linkColor';
import { LinkLostDialogs } from './LinkLostDialogs';
import type { FirstPages } from './loading/firstPages';
import { LoadingScreen } from './loading/LoadingScreen';
import { Pages } from './Pages';
import { useHeldBackKey } from './useHeldBackKey';

const log = createLog('App');

crashReports.start(settings.CRASH_REPORT_KEY);
splash.hold();
logFile.start();
loadFont(iconFont.family, iconFont.file).catch((error) => log.warn('The icons could not be loaded:', error));

// The desk's tests enter any page this way.
if (settings.DESK_BRIDGE)
  Object.assign(globalThis, { client: { navigationRef, store, directConnect, selectedDevice } });
if (Platform.OS === 'web') {
  const { documentElement } = document;
  // Of the ring around what has the keyboard's focus.
  documentElement.style.setProperty('--ring', linkColor);
  // Whatever reads pages out or translates them goes by it.
  i18n.subscribe(() => {
    documentElement.lang = localI18n.locale;
  });
}

/** With these the pages are drawn at once. A browser measures its edges afterwards. */
const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: windowWidth, height: windowHeight },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

export function App() {
  const [first, setFirst] = useState<FirstPages>();
  return (
    <Provider store={store}>
      <GestureRoot style={styles.root}>
        <SafeAreaProvider initialMetrics={initialMetrics}>
          <NoticeProvider>{first ? <Pages first={first} /> : <LoadingScreen onOpen={setFirst} />}</NoticeProvider>
          <Layers />
          <RouteFollower />
          <View pointerEvents="box-none" style={myStyleSheet.absoluteFillObject}>
            <Toast />
          </View>
        </SafeAreaProvider>
      </GestureRoot>
    </Provider>
  );
}

/** What depends on the page that is shown; apart, since the pages need not be drawn anew for it. */
function RouteFollower() {
  const routeName = useRouteName();
  useHeldBackKey();
  // biome-ignore lint/correctness/useExhaustiveDependencies: both follow each page that comes to the front
  useEffect(() => {
    noteArrival();
    // A system that writes right to left may have opened it.
    keepLeftToRight();
  }, [routeName]);
  return (
    <>
      <StatusBar barStyle={isLegacyRoute(routeName) ? 'dark-content' : 'light-content'} />
      <LinkLostDialogs routeName={routeName} />
    </>
  );
}

const styles = myStyleSheet.create({ root: { flex: 1 } });
