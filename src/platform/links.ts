import { Linking, Platform } from 'react-native';

export const mayOpen = (): boolean => true;

/** Outside the app: a browser, the store, the mail program. */
export const open = async (url: string): Promise<void> => Linking.openURL(url);

export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** Android's switch for the location of all apps. */
export const openLocationSettings = async (): Promise<void> =>
  Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS');

export const openWifiSettings = async (): Promise<void> =>
  Platform.OS === 'android' ? Linking.sendIntent('android.settings.WIFI_SETTINGS') : Linking.openURL('App-Prefs:WIFI');
