import { act, fireEvent, render, screen } from '@testing-library/react-native';
import BleConnectionSearch from './BleConnectionSearch';

const mockDevices = ['A110240000130045', 'A100240000312045'].map((name) => ({ id: name, name }));
const [awaited, other] = mockDevices;
const mockConnect = jest.fn(async () => 'failed');
const mockPage = { isFocused: true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockPage.isFocused,
}));
jest.mock('@/components/header/usePageTitle', () => ({ usePageTitle() {} }));
jest.mock('@/core/navigation/usePageParams', () => ({
  usePageParams: () => ({ sn: 'A110240000130045', snForSearch: 'A100240000312045' }),
}));
jest.mock('@/components/bluetooth/useBluetoothFinder', () => ({
  useBluetoothFinder: () => ({ adapter: { state: 'on' }, devices: mockDevices, connect: mockConnect }),
}));

beforeEach(() => {
  jest.useFakeTimers();
  mockConnect.mockClear();
  mockPage.isFocused = true;
});
afterEach(() => jest.useRealTimers());

test.each([
  ['is connected by itself after a while', () => {}, [awaited]],
  ['gives way to the one that the user chooses', () => fireEvent.press(screen.getByText(other.name)), [other]],
  ['is left alone once another page is in front', () => (mockPage.isFocused = false), []],
])('an inverter asked for by name %s', async (_, meanwhile, connected) => {
  const { rerender } = render(<BleConnectionSearch />);
  await act(() => jest.advanceTimersByTimeAsync(4999));
  expect(mockConnect).not.toHaveBeenCalled();
  await act(async () => void meanwhile());
  rerender(<BleConnectionSearch />);
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(mockConnect.mock.calls).toEqual(connected.map((device) => [device]));
});
