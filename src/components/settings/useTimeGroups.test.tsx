import { act, renderHook } from '@testing-library/react-native';
import { showToast } from '@/core/toast/Toast';
import { wordOfTime } from '@/device/capabilities/timeWords';
import { loadTimes } from '@/device/settings/loadTimes';
import { sendCommands as mockSend } from '@/device/settings/sendCommands';
import type { RegisterAccess } from '@/device/settings/source';
import { useTimeGroups } from './useTimeGroups';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('./useCommandSheet', () => ({
  useCommandSheet: (to: RegisterAccess) => ({
    send: (commands: Parameters<typeof mockSend>[1]) => mockSend(to, commands, new AbortController().signal),
  }),
}));

test('groups are switched together, refused ones stay as pressed', async () => {
  const held: Record<string, unknown> = {
    TimeGroupEnableSwitch: 1,
    TimeGroupStartTime1: wordOfTime('08:00'),
    TimeGroupEndTime1: wordOfTime('10:00'),
    TimeGroupStartTime2: wordOfTime('10:00'),
    TimeGroupEndTime2: wordOfTime('12:00'),
    TimeGroupStartTime3: wordOfTime('18:00'),
    TimeGroupEndTime3: wordOfTime('20:00'),
  };
  const write = jest.fn(async () => ({ TimeGroupEnableSwitch: 'refused' as 'refused' | 'written' }));
  const device: RegisterAccess = { key: 'device', read: async () => ({ values: { ...held } }), write };
  const { result } = renderHook(() => useTimeGroups(device, loadTimes));
  await act(async () => {});
  const switches = () => result.current.value?.map(({ isOn }) => isOn);
  const press = (number: number) => act(async () => result.current.toggle(result.current.value![number - 1]));
  const confirm = () => act(async () => result.current.confirm());

  await press(2);
  expect(showToast).toHaveBeenCalledTimes(1);
  expect([switches(), result.current.isChanged]).toEqual([[true, false, false], false]);

  await press(3);
  await confirm();
  expect(write).toHaveBeenCalledWith({ TimeGroupEnableSwitch: 5 }, expect.anything());
  expect([switches(), result.current.isChanged]).toEqual([[true, false, true], true]);

  held.TimeGroupEndTime2 = held.TimeGroupStartTime2 = wordOfTime('11:00');
  await confirm();
  await press(2);
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(switches()).toEqual([true, false, true]);

  write.mockResolvedValueOnce({ TimeGroupEnableSwitch: 'written' });
  held.TimeGroupEnableSwitch = 5;
  await confirm();
  expect([switches(), result.current.isChanged]).toEqual([[true, false, true], false]);

  // Another page has switched it off meanwhile: what was pressed before no longer counts.
  held.TimeGroupEnableSwitch = 1;
  await act(async () => result.current.reload());
  expect(switches()).toEqual([true, false, false]);
});

test('a switch that is put back is written, unless the device has told that it holds it', async () => {
  const values = {
    TimeGroupEnableSwitch: 0,
    TimeGroupStartTime1: wordOfTime('08:00'),
    TimeGroupEndTime1: wordOfTime('10:00'),
  };
  const read = jest.fn(async () => ({ values: { ...values } }));
  const write = jest.fn(async () => ({}));
  const { result } = renderHook(() => useTimeGroups({ key: 'device', read, write }, loadTimes));
  await act(async () => {});
  const press = () => act(async () => result.current.toggle(result.current.value![0]));
  await press();
  read.mockRejectedValueOnce(new Error());
  await act(async () => result.current.confirm());
  await press();
  expect([result.current.value![0].isOn, result.current.isChanged]).toEqual([false, true]);
  await act(async () => result.current.reload());
  expect(result.current.isChanged).toBe(false);
});
