// Puts the fakes in place of the packages' native sides. Everything in JavaScript is the packages' own.
import { BleManager } from './bluetooth';
import { expoModules } from './expo';
import { Networking } from './http';
import { phone } from './outside';
import { TcpSockets, UdpSockets, WifiManager } from './sockets';
import { PlatformConstants, RNCAsyncStorage, RNCNetInfo, RNPermissions } from './system';

const nativeModules = require('react-native/Libraries/BatchedBridge/NativeModules').default;
for (const [name, value] of Object.entries({
  BleManager,
  Networking,
  PlatformConstants,
  RNCAsyncStorage,
  RNCNetInfo,
  RNPermissions,
  TcpSockets,
  UdpSockets,
  WifiManager,
  RNCWebViewModule: {
    isFileUploadSupported: async () => true,
    shouldStartLoadWithLockIdentifier: (isAllowed: boolean) => void phone.viewCommands.push([isAllowed]),
  },
})) {
  Object.defineProperty(nativeModules, name, { configurable: true, enumerable: true, value });
}

Object.assign(globalThis.expo.modules, expoModules);
jest.doMock('expo-modules-core', () => {
  const { EventEmitter, NativeModule, SharedObject, modules } = globalThis.expo;
  const optional = (name: string) => modules?.[name] ?? null;
  return {
    ...jest.requireActual('expo-modules-core'),
    EventEmitter,
    NativeModule,
    SharedObject,
    requireOptionalNativeModule: optional,
    requireNativeModule(name: string) {
      if (!optional(name)) throw new Error(`There is no fake of the native module ${name}`);
      return optional(name);
    },
    requireNativeViewManager: (name: string) => name,
    requireNativeView: (name: string) => name,
  };
});

jest.doMock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererImplementation'),
  dispatchCommand: (_view: unknown, name: string, values: unknown[]) => void phone.viewCommands.push([name, ...values]),
}));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
// React Native warns of its own InteractionManager, which the drawer uses.
jest.mock('react-native/Libraries/Utilities/warnOnce', () => ({ __esModule: true, default: () => {} }));

// What React Native installs at its start, which its setup for tests leaves out.
globalThis.XMLHttpRequest = require('react-native/Libraries/Network/XMLHttpRequest').default;
globalThis.FormData = require('react-native/Libraries/Network/FormData').default;
