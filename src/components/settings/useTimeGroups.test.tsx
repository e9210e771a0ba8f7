import { act, renderHook } from '@testing-library/react-native';
import { showToast } from '@/core/toast/Toast';
import type { DeviceValues } from '@/device/capabilities/DeviceValues';
import { wordOfTime } from '@/device/capabilities/timeWords';
import { chargerTimes, withSwitches } from '@/device/settings/chargerTimes';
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

test('groups are switched together; what was refused is as the device holds it, what was pressed waits for Confirm', async () => {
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
  expect([switches(), result.current.isChanged]).toEqual([[true, false, false], false]);

  held.TimeGroupEndTime2 = held.TimeGroupStartTime2 = wordOfTime('11:00');
  await act(async () => result.current.reload());
  await press(2);
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(switches()).toEqual([true, false, false]);

  await press(3);
  write.mockResolvedValueOnce({ TimeGroupEnableSwitch: 'written' });
  held.TimeGroupEnableSwitch = 5;
  await confirm();
  expect([switches(), result.current.isChanged]).toEqual([[true, false, true], false]);

  // The page is read again when the user comes back to it.
  await press(3);
  await press(1);
  await act(async () => result.current.reload());
  expect([switches(), result.current.isChanged]).toEqual([[false, false, false], true]);
  // A colleague has switched one of them, and later back.
  held.TimeGroupEnableSwitch = 4;
  await act(async () => result.current.reload());
  held.TimeGroupEnableSwitch = 5;
  await act(async () => result.current.reload());
  expect(switches()).toEqual([true, false, false]);
  await act(async () => result.current.refresh());
  expect([switches(), result.current.isChanged]).toEqual([[true, false, true], false]);

  // With other times it is another period, for which the press was not meant.
  await press(3);
  held.TimeGroupEndTime3 = wordOfTime('22:00');
  await act(async () => result.current.reload());
  expect(switches()).toEqual([true, false, true]);
});

describe('a colleague has switched another group on since the page was read', () => {
  const times = (start: string, end: string, number: number) => ({
    [`TimeGroupStartTime${number}`]: wordOfTime(start),
    [`TimeGroupEndTime${number}`]: wordOfTime(end),
  });
  const held = { ...times('08:00', '10:00', 1), ...times('12:00', '14:00', 2), ...times('13:00', '15:00', 3) };

  it.each<[string, number, number, number, number | undefined]>([
    ['it stays on while another one goes off', 0b001, 0b011, 1, 0b010],
    ['it stays on while another one comes on', 0b000, 0b010, 1, 0b011],
    ['one that it collides with stays off', 0b000, 0b010, 3, undefined],
  ])('%s', async (_, before, now, pressed, written) => {
    const device = { TimeGroupEnableSwitch: before, ...held };
    const write = jest.fn(async () => ({ TimeGroupEnableSwitch: 'written' as const }));
    const access: RegisterAccess = { key: 'device', read: async () => ({ values: { ...device } }), write };
    const { result } = renderHook(() => useTimeGroups(access, loadTimes));
    await act(async () => {});
    await act(async () => result.current.toggle(result.current.value![pressed - 1]));
    device.TimeGroupEnableSwitch = now;
    await act(async () => result.current.confirm());
    expect(write.mock.calls).toEqual(
      written === undefined ? [] : [[{ TimeGroupEnableSwitch: written }, expect.anything()]],
    );
  });
});

test('of two that meet over midnight one can be switched off, not on again', async () => {
  const values = {
    TimeGroupEnableSwitch: 3,
    TimeGroupStartTime1: wordOfTime('22:00'),
    TimeGroupEndTime1: wordOfTime('06:00'),
    TimeGroupStartTime2: wordOfTime('05:00'),
    TimeGroupEndTime2: wordOfTime('07:00'),
  };
  const device = { key: 'device', read: async () => ({ values }), write: jest.fn() };
  const { result } = renderHook(() => useTimeGroups(device, loadTimes));
  await act(async () => {});
  const press = () => act(async () => result.current.toggle(result.current.value![0]));
  await press();
  expect(result.current.value![0].isOn).toBe(false);
  await press();
  expect(result.current.value![0].isOn).toBe(false);
});

test('a press during a reading outlasts it, and is written after it', async () => {
  const values = { TimeGroupEnableSwitch: 0, TimeGroupStartTime1: 1, TimeGroupEndTime1: 2 };
  const read = jest.fn(async () => ({ values }));
  const { result } = renderHook(() => useTimeGroups({ key: 'device', read, write: jest.fn() }, loadTimes));
  await act(async () => {});
  let answer = () => {};
  read.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = () => resolve({ values });
    }),
  );
  await act(async () => void result.current.reload());
  await act(async () => result.current.toggle(result.current.value![0]));
  expect(result.current.isChanged).toBe(false);
  await act(async () => answer());
  expect([result.current.value![0].isOn, result.current.isChanged]).toEqual([true, true]);
});

test('nothing is switched by an old reading: another page may have switched a group on meanwhile', async () => {
  const times = { TimeGroupStartTime1: 1, TimeGroupEndTime1: 2 };
  const read = jest.fn(async () => ({ values: { TimeGroupEnableSwitch: 0, ...times } }));
  const { result } = renderHook(() => useTimeGroups({ key: 'device', read, write: jest.fn() }, loadTimes));
  await act(async () => {});
  read.mockRejectedValueOnce(new Error());
  await act(async () => result.current.reload());
  await act(async () => result.current.toggle(result.current.value![0]));
  expect(result.current.isChanged).toBe(false);
  await act(async () => result.current.reload());
  expect(result.current.isChanged).toBe(true);
});

test.each([
  ['a whole day for a charger', 0, 0, 0, true],
  ['another one is on', 0, 0, 2, false],
  ['it has no times', 65535, 65535, 0, false],
])('a period that ends when it starts: %s', async (_, start, end, enabled, isOn) => {
  const values = {
    ...{ cpchargeenable: enabled, cpchargestarttime1: start, cpchargeendtime1: end },
    ...{ cpchargestarttime2: wordOfTime('08:00'), cpchargeendtime2: wordOfTime('10:00') },
  };
  const device = { key: 'inverter', read: async () => ({ values }), write: jest.fn() };
  const { result } = renderHook(() => useTimeGroups(device, chargerTimes));
  await act(async () => {});
  await act(async () => result.current.toggle(result.current.value![0]));
  expect(result.current.value![0].isOn).toBe(isOn);
});

test('what the page shows after a write without an answer can be written, until the device tells what it holds', async () => {
  const values = {
    TimeGroupEnableSwitch: 0,
    TimeGroupStartTime1: wordOfTime('08:00'),
    TimeGroupEndTime1: wordOfTime('10:00'),
  };
  const read = jest.fn(async () => ({ values: { ...values } }));
  const write = jest.fn(async () => ({}));
  const { result } = renderHook(() => useTimeGroups({ key: 'device', read, write }, loadTimes));
  await act(async () => {});
  await act(async () => result.current.toggle(result.current.value![0]));
  read.mockResolvedValueOnce({ values }).mockRejectedValueOnce(new Error());
  await act(async () => result.current.confirm());
  expect([result.current.value![0].isOn, result.current.isChanged]).toEqual([false, true]);
  await act(async () => result.current.reload());
  expect(result.current.isChanged).toBe(false);
});

test('no time of a charger goes off because the cloud leaves the switches out of an answer', async () => {
  const times = { cpchargestarttime2: wordOfTime('08:00'), cpchargeendtime2: wordOfTime('10:00') };
  const read = jest.fn(async () => ({ values: { ...times, cpchargeenable: 1 } as DeviceValues }));
  const write = jest.fn(async () => ({}));
  const open = () =>
    renderHook(() => useTimeGroups(withSwitches({ key: 'inverter', read, write }), chargerTimes)).result;
  const list = open();
  await act(async () => {});
  await act(async () => list.current.toggle(list.current.value![1]));
  read.mockResolvedValueOnce({ values: times });
  await act(async () => list.current.confirm());
  expect(write).not.toHaveBeenCalled();

  // Another page would take them all for off.
  read.mockResolvedValueOnce({ values: times });
  const edited = open();
  await act(async () => {});
  expect(edited.current.state).toBe('problem');
});
