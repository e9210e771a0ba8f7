import { NavigationContainer } from '@react-navigation/native';
import { loadCommom } from '@/api/thunks/commonThunks';
import { build } from '@/core/config/build';
import { navigationRef } from '@/core/navigation/rootNavigation';
import { userInfo } from '@/core/session/sessionGlobals';
import { store } from '@/core/store/store';
import { refreshSession } from '@/screens/account/openHome';
import { AppStack } from './AppStack';
import { fetchAfterStart } from './fetchAfterStart';
import { followPages } from './followPages';
import type { FirstPages } from './loading/firstPages';
import { navigationTheme } from './navigationTheme';

function afterOpening(): void {
  followPages();
  if (userInfo.tokenVal) refreshSession();
  // The first page is drawn before what only later ones need is read.
  requestAnimationFrame(() =>
    setTimeout(() => {
      fetchAfterStart();
      store.dispatch(loadCommom());
    }),
  );
}

/** All pages, opened with the first ones of the session. */
export const Pages = ({ first }: { first: FirstPages }) => (
  <NavigationContainer
    ref={navigationRef}
    initialState={{ index: first.length - 1, routes: first }}
    theme={navigationTheme}
    navigationInChildEnabled
    documentTitle={{ formatter: (options) => [options?.title, build.APP_NAME].filter(Boolean).join(' – ') }}
    onReady={afterOpening}
  >
    <AppStack />
  </NavigationContainer>
);
