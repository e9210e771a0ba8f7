import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { loadFonts } from '@/components/icons/loadFonts';
import { settings } from '@/core/config/settings';
import { currentRouteName, navigationRef } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { Toast } from '@/core/toast/Toast';
import * as crashReports from '@/platform/crashReports';
import { keepLeftToRight } from '@/platform/direction';
import { GestureRoot } from '@/platform/GestureRoot';
import * as logFile from '@/platform/logFile';
import { NoticeProvider } from '@/platform/notices';
import * as splash from '@/platform/splash';
import { windowHeight, windowWidth } from '@/platform/windowSize';
// Runs at once, beside the drawing of the first page.
import './loading/prepared';
import { AppStack } from './AppStack';
import { LinkLostDialogs } from './LinkLostDialogs';
import { navigationTheme } from './navigationTheme';

crashReports.start(settings.CRASH_REPORT_KEY);
splash.hold();
logFile.start();
loadFonts().catch((error) => console.log('The icons could not be loaded:', error));

// The desk's tests enter any page this way.
if (Platform.OS === 'web') Object.assign(globalThis, { client: { navigationRef, store } });

/** With these the pages are drawn at once. A browser measures its edges afterwards. */
const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: windowWidth, height: windowHeight },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

export function App() {
  const [routeName, setRouteName] = useState('');
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page may have been opened by a system that writes right to left
  useEffect(keepLeftToRight, [routeName]);

  return (
    <Provider store={store}>
      <GestureRoot style={styles.root}>
        <SafeAreaProvider initialMetrics={initialMetrics}>
          <StatusBar barStyle={routeName.includes('pages/') ? 'dark-content' : 'light-content'} />
          <NoticeProvider>
            <NavigationContainer
              ref={navigationRef}
              theme={navigationTheme}
              navigationInChildEnabled
              documentTitle={{ enabled: false }}
              onStateChange={() => setRouteName(currentRouteName())}
            >
              <AppStack />
            </NavigationContainer>
          </NoticeProvider>
          <LinkLostDialogs routeName={routeName} />
          <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
            <Toast />
          </View>
        </SafeAreaProvider>
      </GestureRoot>
    </Provider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
