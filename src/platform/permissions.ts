import { Platform } from 'react-native';
import {
  checkMultiple,
  checkNotifications,
  PERMISSIONS,
  type Permission,
  requestMultiple,
  requestNotifications,
} from 'react-native-permissions';
import type { PermissionAnswer, PermissionKind } from './permissions.types';

const { ANDROID, IOS } = PERMISSIONS;

const needed: Record<Exclude<PermissionKind, 'notifications'>, Permission[]> = Platform.OS === 'ios'
  ? {
      location: [IOS.LOCATION_WHEN_IN_USE],
      camera: [IOS.CAMERA],
      photos: [IOS.PHOTO_LIBRARY],
      bluetooth: [IOS.BLUETOOTH],
    }
  : {
      // Android 12 ignores a question for the precise location alone.
      location: [ANDROID.ACCESS_FINE_LOCATION, ANDROID.ACCESS_COARSE_LOCATION],
      camera: [ANDROID.CAMERA],
      photos: [], // the system's own picker shows them
      // Before Android 12 a search for Bluetooth devices counted as finding out the location.
      bluetooth:
        Number(Platform.Version) >= 31
          ? [ANDROID.BLUETOOTH_SCAN, ANDROID.BLUETOOTH_CONNECT]
          : [ANDROID.ACCESS_FINE_LOCATION],
    };

const fromWorst: PermissionAnswer[] = ['unavailable', 'blocked', 'denied', 'limited'];

function together(answers: Record<string, PermissionAnswer>): PermissionAnswer {
  const worst = fromWorst.find((answer) => Object.values(answers).includes(answer)) ?? 'granted';
  const isApproximate = answers[ANDROID.ACCESS_COARSE_LOCATION] === 'granted' && worst !== 'granted';
  return isApproximate ? 'limited' : worst;
}

/** The present state, without a question to the user. */
export const check = async (kind: PermissionKind): Promise<PermissionAnswer> =>
  kind === 'notifications' ? (await checkNotifications()).status : together(await checkMultiple(needed[kind]));

/** Asks the user where the system still allows it. */
export const ask = async (kind: PermissionKind): Promise<PermissionAnswer> =>
  kind === 'notifications'
    ? (await requestNotifications(['alert'])).status
    : together(await requestMultiple(needed[kind]));
