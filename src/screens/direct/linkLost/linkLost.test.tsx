import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import { store } from '@/core/store/store';
import { connectAndBound, startBleTimer, stopConnect } from '@/device/link/bleClient';
import { readDirect } from '@/device/link/directFields';
import { linkLostDialogs } from '@/device/link/linkLost';
import { closeTcp } from '@/device/link/TcpClient';
import { on } from '@/platform/eventBus';
import { NoticeProvider } from '@/platform/notices';
import BleLinkLostDialog from './BleLinkLostDialog';
import TcpLinkLostDialog from './TcpLinkLostDialog';

jest.mock('@/core/navigation/rootNavigation', () => ({
  navigate: jest.fn(),
  navigationRef: { isReady: () => true },
}));
jest.mock('react-native-screens', () => ({ FullWindowOverlay: 'FullWindowOverlay' }));
jest.mock('@/device/link/directFields', () => ({ readDirect: jest.fn() }));
jest.mock('@/device/link/TcpClient', () => ({ closeTcp: jest.fn() }));
jest.mock('@/device/link/bleClient', () => ({
  // Its own name, not that of the inverter behind it.
  currentDevice: { id: 'a', name: 'DATALOGGER-1' },
  connectAndBound: jest.fn(),
  startBleTimer: jest.fn(),
  stopConnect: jest.fn(),
}));

const reconnected = jest.fn();
on('reconnect', reconnected);

const answer = (SN: string) => jest.mocked(readDirect).mockResolvedValue({ SN });
const neverAnswer = () => jest.mocked(readDirect).mockReturnValue(new Promise(() => {}));
const cancelConnection = jest.fn();

const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/** Each of its dialogs has at least one of these buttons. */
const isOpen = () => screen.queryAllByRole('button').length > 0;
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', 'android');
  directConnect.sn = 'INVERTER-1';
  store.dispatch({ type: 'app/setHttpLogin', payload: false });
  void switchLanguage('en');
  jest.mocked(connectAndBound).mockImplementation((device, onReady) => {
    onReady(device);
    return { cancel: cancelConnection };
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe.each([
  ['tcp' as const, TcpLinkLostDialog, 5000],
  ['bluetooth' as const, BleLinkLostDialog, 50_000],
])('the dialog of a lost %s link', (link, Dialog, timeout) => {
  const lose = () => act(() => linkLostDialogs[link]?.());

  it('goes on with the session when its own device answers', async () => {
    render(<Dialog />);
    lose();
    answer('INVERTER-1');
    await press('Reconnect');
    expect(reconnected).toHaveBeenCalledWith(true);
    await wait(timeout);
    expect(isOpen()).toBe(false);
  });

  it('demands a new login when another device answers', async () => {
    render(<Dialog />);
    lose();
    answer('INVERTER-2');
    await press('Reconnect');
    expect(reconnected).not.toHaveBeenCalled();
    await press('Confirm');
    expect(isOpen()).toBe(false);
    expect(navigate).toHaveBeenCalledWith('directConnection/login');
    expect(store.getState().app.httpLogin).toBe(true);
  });

  it('gives up when nobody answers in time, unless the answer still comes', async () => {
    render(<Dialog />);
    lose();
    let answerLate = (_fields: { SN: string }) => {};
    jest.mocked(readDirect).mockReturnValue(new Promise((resolve) => (answerLate = resolve)));
    await press('Reconnect');
    await wait(timeout - 1);
    expect(screen.getByText('Reconnecting…')).toBeOnTheScreen();
    await wait(1);
    expect(screen.getByText(/does not answer/)).toBeOnTheScreen();
    await act(async () => answerLate({ SN: 'INVERTER-1' }));
    expect(isOpen()).toBe(false);
    expect(reconnected).toHaveBeenCalledWith(true);
  });

  it('does not come back after the user has left it', async () => {
    render(<Dialog />);
    lose();
    neverAnswer();
    await press('Reconnect');
    await press('Back to start');
    await wait(timeout);
    expect(isOpen()).toBe(false);
  });
});

it('ends the session and forgets its device on the way back', async () => {
  Object.assign(directConnect, { isTcp: false, httpLogin: false, deviceRole: 1 });
  render(<BleLinkLostDialog />);
  act(() => linkLostDialogs.bluetooth?.());
  await press('Back to start');
  expect(closeTcp).toHaveBeenCalledWith();
  expect(stopConnect).toHaveBeenCalledWith('a');
  expect(directConnect).toMatchObject({ isTcp: true, httpLogin: true, sn: '', deviceRole: null });
  expect(store.getState().app.httpLogin).toBe(true);
});

it('keeps a Bluetooth connection alive once it stands again, and lets a failed attempt be repeated', async () => {
  jest.mocked(connectAndBound).mockImplementationOnce((_device, _onReady, onFail) => {
    onFail('out of reach', new Error());
    return { cancel: cancelConnection };
  });
  answer('INVERTER-1');
  render(<BleLinkLostDialog />);
  act(() => linkLostDialogs.bluetooth?.());
  await press('Reconnect');
  expect(startBleTimer).not.toHaveBeenCalled();
  await press('Reconnect');
  expect(startBleTimer).toHaveBeenCalledTimes(1);
});

it.each(['ios', 'android'] as const)('tells on %s that another device answers over TCP', async (system) => {
  jest.replaceProperty(Platform, 'OS', system);
  render(<TcpLinkLostDialog />);
  act(() => linkLostDialogs.otherDevice?.());
  expect(screen.getByText(/please log in again/)).toBeOnTheScreen();
  await press('Confirm');
  expect(closeTcp).toHaveBeenCalledWith();
  expect(navigate).toHaveBeenCalledWith('directConnection/login');
});

it('only leads back on iOS when Bluetooth is lost, and says nothing of TCP', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  render(
    <NoticeProvider>
      <TcpLinkLostDialog />
      <BleLinkLostDialog />
    </NoticeProvider>,
  );
  act(() => linkLostDialogs.tcp?.());
  expect(isOpen()).toBe(false);
  act(() => linkLostDialogs.bluetooth?.());
  expect(screen.queryByRole('button', { name: 'Reconnect' })).toBeNull();
  await press('Confirm');
  expect(navigate).toHaveBeenCalledWith('directConnection/login');
});
