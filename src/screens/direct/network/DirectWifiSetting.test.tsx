import { act, render } from '@testing-library/react-native';
import { linkLostDialogs } from '@/device/link/linkLost';
import DirectWifiSetting from './DirectWifiSetting';

const mockPage = { confirm: async () => {}, reload: jest.fn(), hasFailed: false };
const mockList = { confirm: async () => {} };

jest.mock('@/platform/bluetooth', () => ({}));
jest.mock('@/components/settings/useSettingsPage', () => ({ useSettingsPage: () => mockPage }));
jest.mock('@/components/settings/SettingsList', () => ({
  SettingsList({ page }: { page: typeof mockList }) {
    mockList.confirm = page.confirm;
    return null;
  },
}));

test('the state is read when the network that was sent last has had its time', async () => {
  jest.useFakeTimers();
  render(<DirectWifiSetting />);
  const wait = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));
  await act(() => mockList.confirm());
  await wait(4000);
  await act(() => mockList.confirm());
  await wait(4999);
  expect(mockPage.reload).not.toHaveBeenCalled();
  await wait(1);
  expect(mockPage.reload).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('a datalogger that falls silent is a lost link, which is told once however often it is asked', () => {
  linkLostDialogs.tcp = jest.fn();
  const { rerender } = render(<DirectWifiSetting />);
  expect(linkLostDialogs.tcp).not.toHaveBeenCalled();
  mockPage.hasFailed = true;
  rerender(<DirectWifiSetting />);
  rerender(<DirectWifiSetting />);
  expect(linkLostDialogs.tcp).toHaveBeenCalledTimes(1);
});
