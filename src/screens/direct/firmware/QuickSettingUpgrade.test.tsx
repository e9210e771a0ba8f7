import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { resetTo } from '@/core/navigation/rootNavigation';
import { firmwareUpgrade } from '@/core/session/sessionGlobals';
import { sendFirmwareFile } from '@/device/firmware/sendFirmwareFile';
import { readFields } from '@/device/link/fields';
import { emit } from '@/platform/eventBus';
import QuickSettingUpgrade from './QuickSettingUpgrade';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockPage.isFocused,
  useNavigation: () => ({}),
  usePreventRemove: (isHeld: boolean) => mockHold(isHeld),
}));
jest.mock('@/core/navigation/rootNavigation', () => ({ navigate: jest.fn(), resetTo: jest.fn() }));
jest.mock('@/device/link/fields', () => ({ readFields: jest.fn() }));
jest.mock('@/device/link/directSession', () => ({ directSession: { end: jest.fn() } }));
jest.mock('@/device/firmware/sendFirmwareFile', () => ({ sendFirmwareFile: jest.fn() }));

const mockHold = jest.fn();
const mockPage = { isFocused: true };
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const open = async () => {
  const { rerender } = render(<QuickSettingUpgrade />);
  await act(async () => {});
  return async function comeBack() {
    for (const isFocused of [false, true]) {
      mockPage.isFocused = isFocused;
      await act(async () => rerender(<QuickSettingUpgrade />));
    }
  };
};
const tell = (firmwareVersion: number | null) =>
  jest.mocked(readFields).mockResolvedValue({ firmwareVersion, internalFirmwareVersion: 0x11200500 });

test('without a newer file the firmware is up to date, without an answer nobody knows', async () => {
  tell(null);
  await open();
  expect(screen.queryByText(/latest version/)).toBeNull();
  tell(0x05050402);
  await press('Try again');
  expect(screen.getByText('Already the latest version\nV5.5.4.2-V17.32.5.0')).toBeOnTheScreen();
});

test('newer firmware is sent once the user is sure, and only a whole transfer leads on', async () => {
  tell(0x05050402);
  Object.assign(firmwareUpgrade.ARM, { fileName: 'a b.bin', mainVersion: 5, subVersion: 18, firmwareFileSize: 2048 });
  let end: (problem?: Error) => void = () => {};
  jest.mocked(sendFirmwareFile).mockImplementation((_path, onProgress) => {
    onProgress(0.5);
    return new Promise((resolve, reject) => {
      end = (problem) => (problem ? reject(problem) : resolve());
    });
  });
  const start = async () => {
    await press('Upgrade Now');
    await press('OK');
    await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  };
  const comeBack = await open();
  expect(screen.getByText(/V5.5.4.2-V18.32.5.0/)).toBeOnTheScreen();
  // Nothing is offered on what was known before.
  tell(null);
  await comeBack();
  expect(screen.queryByText('Upgrade Now')).toBeNull();
  tell(0x05060402);
  await comeBack();
  expect(screen.getByText(/V5.6.4.2-V18.32.5.0/)).toBeOnTheScreen();
  await start();
  await comeBack();
  expect(sendFirmwareFile).toHaveBeenCalledWith(expect.stringMatching(/a%20b.bin$/), expect.anything(), 2048);
  expect(screen.getByRole('status')).toHaveTextContent(/50%/);
  expect(mockHold).toHaveBeenLastCalledWith(true);

  await act(async () => end(new Error('lost')));
  await act(async () => emit('reconnect', true));
  expect(screen.getByRole('alert')).toHaveTextContent(/could not be sent/);
  expect(resetTo).not.toHaveBeenCalled();

  await start();
  await act(async () => end());
  expect(resetTo).toHaveBeenCalledWith('login');
});
