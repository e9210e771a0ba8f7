import { act, render } from '@testing-library/react-native';
import { linkLostDialogs } from '@/device/link/linkLost';
import type { SettingsSource } from '@/device/settings/source';
import DirectWifiSetting from './DirectWifiSetting';

const mockPage = { confirm: async () => {}, reload: jest.fn() };
const mockList = { confirm: async () => {} };
const mockSource = {} as Pick<SettingsSource, 'read'>;

jest.mock('@/platform/bluetooth', () => ({}));
jest.mock('@/device/link/fields', () => ({
  async readFields() {
    throw new Error('no answer');
  },
}));
jest.mock('@/components/settings/useSettingsPage', () => ({
  useSettingsPage({ source }: { source: SettingsSource }) {
    mockSource.read = source.read;
    return mockPage;
  },
}));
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

test('a datalogger that falls silent is a lost link, unless the page was left', async () => {
  linkLostDialogs.tcp = jest.fn();
  render(<DirectWifiSetting />);
  await expect(mockSource.read([], AbortSignal.abort())).rejects.toThrow();
  expect(linkLostDialogs.tcp).not.toHaveBeenCalled();
  await expect(mockSource.read([], new AbortController().signal)).rejects.toThrow();
  expect(linkLostDialogs.tcp).toHaveBeenCalledTimes(1);
});
