import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Platform } from 'react-native';
import { directConnect } from '@/core/session/sessionGlobals';
import { showToast } from '@/core/toast/Toast';
import * as bluetooth from '@/platform/bluetooth';
import { isLocationOn } from '@/platform/location';
import { ask, check } from '@/platform/permissions';
import { useBluetoothFinder } from './useBluetoothFinder';

const mockPage = { isFocused: true };
const mockUser = { comeBack: () => {} };
const mockRadio = { tell: (_isOn: boolean) => {}, find: (_device: object) => {} };

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockPage.isFocused }));
jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn(), Toast: () => null }));
jest.mock('@/platform/appState', () => ({
  onReturn(listener: () => void) {
    mockUser.comeBack = listener;
    return () => {};
  },
}));
jest.mock('@/platform/permissions', () => ({ ask: jest.fn(), check: jest.fn() }));
jest.mock('@/platform/location', () => ({ isLocationOn: jest.fn() }));
jest.mock('@/platform/bluetooth', () => ({
  onAdapterState(listener: (isOn: boolean) => void) {
    mockRadio.tell = listener;
    return () => {};
  },
  requestToEnable: jest.fn(async () => mockRadio.tell(true)),
  scan: jest.fn(async (found: (device: object) => void) => {
    mockRadio.find = found;
  }),
  stopScan: jest.fn(async () => {}),
  isConnected: async () => false,
  connect: jest.fn(),
  disconnect: jest.fn(async () => {}),
  requestMtu: async () => {},
  subscribe: async () => () => {},
}));

const inverter = { id: 'a', name: 'A110240000130045' };
const wait = (ms = 0) => act(async () => jest.advanceTimersByTimeAsync(ms));

async function openPage(isOn = true) {
  const page = renderHook(useBluetoothFinder, undefined);
  await act(async () => mockRadio.tell(isOn));
  return page;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);
  mockPage.isFocused = true;
  jest.mocked(ask).mockResolvedValue('granted');
  jest.mocked(check).mockResolvedValue('denied');
  jest.mocked(bluetooth.connect).mockResolvedValue();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the search waits for the permission, and begins anew whenever the page is in front', async () => {
  jest.mocked(ask).mockResolvedValue('denied');
  const { result, rerender } = await openPage();
  expect(result.current.adapter.state).toBe('refused');
  expect(bluetooth.scan).not.toHaveBeenCalled();

  // From the phone's settings, where it can still be given.
  jest.mocked(check).mockResolvedValue('granted');
  await act(async () => mockUser.comeBack());
  await act(async () => mockRadio.find(inverter));
  expect(result.current.devices).toMatchObject([inverter]);

  mockPage.isFocused = false;
  rerender(undefined);
  expect(bluetooth.stopScan).toHaveBeenCalledTimes(1);
  mockPage.isFocused = true;
  rerender(undefined);
  await wait();
  expect(result.current.devices).toEqual([]);
});

test('an old Android searches only while its location is switched on', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(30);
  jest.mocked(isLocationOn).mockResolvedValue(false);
  const { result } = await openPage();
  expect(result.current.adapter).toMatchObject({ state: 'refused', isLocationMissing: true });
  expect(bluetooth.scan).not.toHaveBeenCalled();

  jest.mocked(isLocationOn).mockResolvedValue(true);
  jest.mocked(check).mockResolvedValue('granted');
  await act(async () => mockUser.comeBack());
  expect(result.current.adapter.state).toBe('on');
  expect(bluetooth.scan).toHaveBeenCalledTimes(1);
});

test('an iPhone tells of a refusal as of Bluetooth that is off', async () => {
  jest.mocked(check).mockResolvedValue('blocked');
  const { result } = await openPage(false);
  expect(result.current.adapter.state).toBe('refused');
});

test('switching on asks the phone for it, or shows on an iPhone how it is done', async () => {
  const { result } = await openPage(false);
  await act(() => result.current.adapter.switchOn());
  expect(result.current.adapter.state).toBe('on');

  jest.replaceProperty(Platform, 'OS', 'ios');
  await act(async () => mockRadio.tell(false));
  await act(() => result.current.adapter.switchOn());
  expect(bluetooth.requestToEnable).toHaveBeenCalledTimes(1);
  render(result.current.adapter.help as ReactElement);
  expect(screen.getByText(/Bluetooth/)).toBeOnTheScreen();
});

test('a device that does not answer in time counts as a failure; other choices meanwhile do not count', async () => {
  jest.mocked(bluetooth.connect).mockReturnValue(new Promise(() => {}));
  const { result } = await openPage();
  const outcomes: string[] = [];
  const choose = () => void result.current.connect(inverter).then((outcome) => outcomes.push(outcome));
  act(choose);
  act(choose);
  await wait(9999);
  expect([outcomes, result.current.isConnecting]).toEqual([['cancelled'], true]);
  await wait(1);
  expect([outcomes, result.current.isConnecting]).toEqual([['cancelled', 'failed'], false]);
  expect(bluetooth.disconnect).toHaveBeenCalledWith(inverter.id);
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('a connection that comes about after the page was left is dropped without a word', async () => {
  let connected = () => {};
  jest.mocked(bluetooth.connect).mockReturnValue(
    new Promise((resolve) => {
      connected = resolve;
    }),
  );
  const { result, unmount } = await openPage();
  const outcomes: string[] = [];
  act(() => void result.current.connect(inverter).then((outcome) => outcomes.push(outcome)));
  await wait();
  unmount();
  connected();
  await wait(20_000);
  expect(outcomes).toEqual(['cancelled']);
  expect(bluetooth.disconnect).toHaveBeenCalledWith(inverter.id);
  expect(showToast).not.toHaveBeenCalled();
  expect(directConnect).toMatchObject({ httpLogin: true, isTcp: true });
});

test('the search rests while a device is being connected, and goes on after a failure', async () => {
  let isSearching = false;
  jest.mocked(bluetooth.scan).mockImplementation(async () => {
    isSearching = true;
  });
  jest.mocked(bluetooth.stopScan).mockImplementation(async () => {
    isSearching = false;
  });
  jest.mocked(bluetooth.connect).mockImplementation(async () => {
    throw new Error(isSearching ? 'searching' : 'out of reach');
  });
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { result } = await openPage();
  expect(isSearching).toBe(true);
  await act(async () => expect(await result.current.connect(inverter)).toBe('failed'));
  expect(warn.mock.calls.flat().join()).toMatch('out of reach');
  expect([isSearching, result.current.hasFailed]).toEqual([true, true]);
});
