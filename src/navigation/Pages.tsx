import { NavigationContainer } from '@react-navigation/native';
import { navigationRef } from '@/core/navigation/rootNavigation';
import { userInfo } from '@/core/session/sessionGlobals';
import { refreshSession } from '@/screens/account/openHome';
import { AppStack } from './AppStack';
import type { FirstPages } from './loading/firstPages';
import { navigationTheme } from './navigationTheme';

/** All pages, opened with the first ones of the session. */
export const Pages = ({ first }: { first: FirstPages }) => (
  <NavigationContainer
    ref={navigationRef}
    initialState={{ index: first.length - 1, routes: first }}
    theme={navigationTheme}
    navigationInChildEnabled
    documentTitle={{ enabled: false }}
    onReady={() => userInfo.tokenVal && refreshSession()}
  >
    <AppStack />
  </NavigationContainer>
);
