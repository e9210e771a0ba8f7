import { useIsFocused } from '@react-navigation/native';
import { Platform } from 'react-native';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { exitApp, useBackKey } from '@/platform/backKey';
import { showNotice } from '@/platform/notices';

const PAUSE = 2000;

let lastPress = Number.NEGATIVE_INFINITY;

/** On a home page the back key leads nowhere: pressed twice in a row it closes the app. A browser's page can't close itself. */
export function useExitOnSecondBack(): void {
  useBackKey(
    () => {
      const now = performance.now();
      const isSecond = now - lastPress <= PAUSE;
      lastPress = now;
      if (isSecond) exitApp();
      else showNotice(i18nFormat('base.exitAppTip'), { placement: 'bottom', duration: PAUSE });
    },
    useIsFocused() && Platform.OS !== 'web',
  );
}
