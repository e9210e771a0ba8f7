import { DeviceEventEmitter, Platform } from 'react-native';
import { phone } from './outside';

const answerTo = (name: string) => phone.permissions[name] ?? 'granted';
const answer = async (name: string) => answerTo(name);
const answersTo = async (names: string[]) => Object.fromEntries(names.map((name) => [name, answerTo(name)]));
const notifications = async () => ({ status: answerTo('notifications'), settings: {} });

export const RNPermissions = {
  check: answer,
  request: answer,
  checkMultiple: answersTo,
  requestMultiple: answersTo,
  checkNotifications: notifications,
  requestNotifications: notifications,
};

const network = () => ({
  type: phone.hasWifi ? 'wifi' : 'cellular',
  isConnected: true,
  isInternetReachable: true,
  details: phone.hasWifi ? { ipAddress: '192.168.1.20', subnet: '255.255.255.0' } : {},
});

export const RNCNetInfo = {
  configure() {},
  removeListeners() {},
  addListener: () => void setTimeout(() => DeviceEventEmitter.emit('netInfo.networkStatusDidChange', network())),
  getCurrentState: async () => network(),
};

type Done = (error: Error | null, value?: unknown) => void;
const stored = new Map<string, string>();

export const RNCAsyncStorage = {
  multiGet: (keys: string[], done: Done) =>
    done(
      null,
      keys.map((key) => [key, stored.get(key) ?? null]),
    ),
  multiSet(pairs: [string, string][], done: Done) {
    for (const [key, value] of pairs) {
      if (typeof value !== 'string') throw new Error(`No text for ${key}`);
      stored.set(key, value);
    }
    done(null);
  },
  multiRemove(keys: string[], done: Done) {
    for (const key of keys) stored.delete(key);
    done(null);
  },
  getAllKeys: (done: Done) => done(null, [...stored.keys()]),
};

export const PlatformConstants = {
  getConstants: () => ({
    isTesting: true,
    isDisableAnimations: false,
    reactNativeVersion: { major: 0, minor: 85, patch: 3, prerelease: null },
    ...(Platform.OS === 'ios'
      ? { osVersion: '17.5', systemName: 'iOS', interfaceIdiom: 'phone' }
      : { Version: 34, Release: '14', Model: 'Phone', Brand: 'phone', Manufacturer: 'phone', uiMode: 'normal' }),
  }),
};
