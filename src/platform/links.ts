import { Linking, Platform } from 'react-native';

/** Outside the app: a browser, the store, the mail program. */
export const open = async (url: string): Promise<void> => Linking.openURL(url);

export const openAppSettings = (): Promise<void> => Linking.openSettings();

export const openWifiSettings = async (): Promise<void> =>
  Platform.OS === 'android' ? Linking.sendIntent('android.settings.WIFI_SETTINGS') : Linking.openURL('App-Prefs:WIFI');
