import { format } from 'node:util';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking, Platform } from 'react-native';
import { openStore } from '@/components/update/openStore';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import { connectAndBound, type FoundDevice, scanDevices, stopConnect, stopScan } from '@/device/link/bleClient';
import { readFields, writeFields } from '@/device/link/fields';
import { closeTcp, setTarget } from '@/device/link/TcpClient';
import { App } from '@/navigation/App';
import { isConnected } from '@/platform/bluetooth';
import { ask } from '@/platform/permissions';
import { openUdp } from '@/platform/udp';
import { WebPage } from '@/platform/WebPage';
import { emails } from '../../simulator/plant/emails';
import { installerPassword } from '../../simulator/plant/InverterRegisters';
import { clearPassword } from '../../simulator/plant/seedPeople';
import { type Simulator, startSimulator } from '../../simulator/server';
import { connectTo, phone } from './fakes/outside';

const serial = 'A110240000130045';
const fineLocation = 'android.permission.ACCESS_FINE_LOCATION';
/** Older phones ask for the location in place of Bluetooth. */
const noBluetooth = {
  'ios.permission.BLUETOOTH': 'blocked',
  'android.permission.BLUETOOTH_SCAN': 'blocked',
  [fineLocation]: 'blocked',
};
// On a new clone each page is compiled when it opens.
const patience = { timeout: 60_000 };
jest.setTimeout(240_000);

/** What the client says to its developers. A walk ends with nothing but what it expects. */
const complaints: string[] = [];
for (const level of ['warn', 'error'] as const) {
  jest.spyOn(console, level).mockImplementation((...words) => void complaints.push(format(...words)));
}
for (const level of ['log', 'info'] as const) jest.spyOn(console, level).mockImplementation(() => {});

let simulator: Simulator;
beforeAll(async () => {
  simulator = await startSimulator({ port: 0, devicePort: 0, quiet: true });
  connectTo(simulator);
  // The pages move on their own here, as they do for a user.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
});
beforeEach(() => Object.assign(phone, { hasWifi: true, isBoundToWifi: false, permissions: {} }));
afterEach(() => expect(complaints.splice(0)).toEqual([]));
afterAll(async () => {
  // The client still notes a few things down after the last press.
  await new Promise((resolve) => setTimeout(resolve, 1500));
  await simulator.close();
});

async function press(name: string | RegExp, role: 'button' | 'tab' | 'radio' = 'button') {
  const found = await screen.findAllByRole(role, { name }, patience);
  fireEvent.press(found.at(-1)!);
}

test('somebody without an account connects to an inverter by Bluetooth', async () => {
  phone.permissions = noBluetooth;
  render(<App />);
  fireEvent.press(await screen.findByRole('link', { name: 'Direct connection' }, patience));
  await press('Bluetooth connection');
  await screen.findByRole('button', { name: 'Open settings' }, patience);
  phone.permissions = {};
  await press('Back');
  await press('Bluetooth connection');
  await press(new RegExp(serial));
  await screen.findAllByText('Log in as', {}, patience);
  await press('Sign In');
  await screen.findByText('Grid code', {}, patience);
  await press('Exit');
  await press('Confirm');
  await press('Scan');
  await screen.findByText(/inside the frame/, {}, patience);
  screen.unmount();
});

test('an owner logs in, sees the station and its chart, reads German and logs out', async () => {
  render(<App />);
  fireEvent.changeText(await screen.findByLabelText('Account', {}, patience), emails.owner);
  fireEvent.changeText(screen.getByLabelText('Password'), clearPassword);
  await press('Sign In');
  await press('Agree and login');

  await screen.findByText('Self-consumption', {}, patience);
  await waitFor(() => {
    // What the page in the web view says once it has loaded.
    const [chart] = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNCWebView');
    chart.props.onMessage({ nativeEvent: { data: JSON.stringify({ name: 'ready' }) } });
    expect(phone.viewCommands.join()).toContain('"series"');
  }, patience);

  await press('Settings', 'tab');
  await press('Account');

  // The system's pictures would open behind a sheet.
  const isCovered = jest.fn(() => screen.queryByText('Choose photo') !== null);
  phone.onPictures = isCovered;
  await press('Profile picture');
  await press('Choose photo');
  await waitFor(() => expect(isCovered).toHaveReturnedWith(false), patience);
  await press('Cancel');

  await press(/^Language/);
  await press('Deutsch', 'radio');
  await press('Abmelden');
  await screen.findByRole('button', { name: 'Anmelden' }, patience);
  screen.unmount();
  // React Navigation's remark in development: the owner's drawer and its one page share their name.
  expect(complaints.splice(0)).toEqual([expect.stringContaining('owner > owner')]);
});

test('somebody without an account finds an inverter in its Wi-Fi, logs in there and leaves', async () => {
  render(<App />);
  await screen.findByRole('button', { name: 'Anmelden' }, patience);
  navigate('/directConnection/wifiConnection');
  await press(/SIM-A/);
  await screen.findByRole('button', { name: /^Anmelden als/ }, patience);
  fireEvent.changeText(screen.getAllByLabelText('Passwort').at(-1)!, installerPassword);
  await press('Anmelden');
  await screen.findByText(serial, {}, patience);
  await press('Beenden');
  await press('Bestätigen');
  await waitFor(() => expect(directConnect.sn).toBe(''), patience);
  screen.unmount();
});

test('a device is found, connected, read and written over Bluetooth', async () => {
  if (Platform.OS === 'android') phone.refusedSearches = 1;
  const connect = (device: FoundDevice) =>
    new Promise((resolve, reject) => connectAndBound(device, resolve, (text, error) => reject([text, error])));
  const found = await new Promise<FoundDevice>((resolve) =>
    scanDevices(
      (add) =>
        void add([])
          .filter(({ name }) => name === serial)
          .map(resolve),
    ),
  );
  await new Promise<void>(stopScan);
  Object.assign(directConnect, { isTcp: false, httpLogin: false, sn: serial });

  await connect(found);
  expect(await writeFields({ upPowerPct: 73 })).toEqual({ upPowerPct: 'written' });
  expect(await readFields(['SN', 'upPowerPct'])).toEqual({ SN: serial, upPowerPct: '7.3' });
  await stopConnect(found.id);
  expect(await isConnected(found.id)).toBe(false);
  await connect(found);
  expect(await readFields(['SN'])).toMatchObject({ SN: serial });
  await stopConnect(found.id);
  // Taken back after an earlier session.
  phone.permissions = noBluetooth;
  expect(await isConnected(found.id)).toBe(false);
  phone.permissions = {};

  const problem = 'cannot connect to sim-headset';
  await expect(connect({ id: 'sim-headset', name: 'headset' })).rejects.toEqual([problem, new Error(problem)]);
  expect(complaints.splice(0)).toEqual([`bluetooth: no connection: ${problem}`]);
});

test('a device is read and written over TCP, and others are found in the network', async () => {
  Object.assign(directConnect, { isTcp: true, httpLogin: false, sn: serial });
  expect(await writeFields({ upPowerPct: 74 })).toEqual({ upPowerPct: 'written' });
  expect(await readFields(['SN', 'upPowerPct'])).toEqual({ SN: serial, upPowerPct: '7.4' });
  expect(phone.isBoundToWifi).toBe(false);
  closeTcp();
  setTarget({ host: '192.0.2.7', port: 5743 });
  await expect(readFields(['SN'])).rejects.toThrow('lost');
  expect(phone.isBoundToWifi).toBe(false);
  expect(complaints.splice(0)).toEqual([expect.stringContaining('lost: connect ECONNREFUSED'), 'link: 10000: lost']);
  setTarget({ host: '192.0.2.99', port: 5743 });
  const attempt = readFields(['SN']);
  await waitFor(() => expect(phone.isBoundToWifi).toBe(Platform.OS === 'android'));
  closeTcp();
  await expect(attempt).rejects.toThrow('cancelled');
  expect(phone.isBoundToWifi).toBe(false);
  expect(complaints.splice(0)).toEqual(['link: 10000: cancelled']);

  const replies: string[] = [];
  phone.datagrams = [];
  const socket = await openUdp(4321, { onMessage: (text) => void replies.push(text), onError() {} });
  socket.send('Query PV Inverter Module Info?', 5743, '255.255.255.255');
  await waitFor(() => expect(replies.join()).toMatch(/WIFI.*ESP32/), patience);
  socket.close();
  expect(phone.datagrams).toEqual([Platform.OS === 'ios' ? '192.168.1.255' : '255.255.255.255']);
  expect(phone.isBoundToWifi).toBe(false);

  phone.hasWifi = false;
  if (Platform.OS === 'android') await expect(openUdp(4321, { onMessage() {}, onError() {} })).rejects.toThrow();
});

test('what the system answers is understood', async () => {
  phone.permissions = { [fineLocation]: 'denied' };
  expect(await ask('location')).toBe(Platform.OS === 'android' ? 'limited' : 'granted');
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  jest.spyOn(Linking, 'openURL');
  const address = 'itms-apps://apps.example/1';
  await openStore({ appStoreUrl: address, googlePlayUrl: address, androidUrl: address } as never);
  expect(Linking.openURL).toHaveBeenCalledWith(address);
});

test('a web page stays with its host; the system opens what it leads to', () => {
  const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const page = 'https://portal.example/help?token=t';
  render(<WebPage uri={page} title="Help" problem={{ text: '', retry: '' }} />);
  const [view] = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNCWebView');
  const mayGo = (url: string, isTopFrame = true) => {
    // Android asks for whole pages only, and doesn't say so.
    const frame = Platform.OS === 'ios' && { isTopFrame };
    view.props.onShouldStartLoadWithRequest({ nativeEvent: { url, lockIdentifier: 1, ...frame } });
    return phone.viewCommands.pop();
  };
  expect(mayGo('https://portal.example/terms')).toEqual([true]);
  expect(mayGo('http://portal.example/terms')).toEqual([false]);
  expect(openUrl).not.toHaveBeenCalledWith(expect.stringContaining('portal'));
  for (const address of ['https://other.example/', 'mailto:help@portal.example']) {
    expect(mayGo(address)).toEqual([false]);
    expect(openUrl).toHaveBeenLastCalledWith(address);
  }
  if (Platform.OS === 'ios') expect(mayGo('https://film.example/', false)).toEqual([true]);
  screen.unmount();
});
