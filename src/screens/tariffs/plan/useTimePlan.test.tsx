import { act, renderHook } from '@testing-library/react-native';
import type { RelayBody } from '@/device/settings/relayBody';
import type { StoredPlan, ToUSlot } from '@/device/settings/timePlan';
import { useTimePlan } from './useTimePlan';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockFocused,
}));
// The sheet is closed as soon as the outcome is known.
jest.mock('@/components/settings/useSendSheet', () => ({
  useSendSheet: () => ({
    send: (lines: { code: string }[], work: (signal: AbortSignal) => Promise<string[]>) =>
      work(new AbortController().signal).catch(() => lines.map(({ code }) => code)),
  }),
}));

/** The groups of the device, by plan and number. */
const mockHeld = new Map<string, RelayBody>();
let mockStatus = 'SUCCESS';
/** Lets the answer to the last late read come. */
let mockLate: (() => void) | undefined;
let mockIsLate = false;
let mockFails = false;
let mockFocused = true;
/** The device takes or refuses its plan after this. */
let mockDecided = Promise.resolve();

jest.mock('@/device/link/cloudRelay', () => ({
  readPlan: async (): Promise<StoredPlan> => {
    if (mockFails) throw new Error();
    const plan = { params: [...mockHeld.values()], interval: 30 };
    if (mockIsLate) await new Promise<void>((answer) => (mockLate = answer));
    return plan;
  },
  sendPlan: async (_sn: string, groups: RelayBody[]) => {
    if (mockStatus === 'SUCCESS') for (const group of groups) mockHeld.set(`${group[53071]} ${group[53072]}`, group);
  },
  followPlan: async () => {
    await mockDecided;
    return mockStatus;
  },
}));

const slot = (hour: number): ToUSlot => ({
  id: hour,
  timeRange: `${String(hour).padStart(2, '0')}:00-${String(hour + 1).padStart(2, '0')}:00`,
  toUWorkMode: 1029,
  toUUpPower: '3.000',
});
const slots = (...hours: number[]) => hours.map(slot);

/** The hours at which the slots in force begin; both plans have to be alike in every register. */
function inForce(): number[] {
  const groups = (plan: string) =>
    [...mockHeld.values()]
      .filter((group) => group[53071] === plan && group[53073] === '0001')
      .map(({ 53071: _plan, ...group }) => group);
  expect(groups('0002')).toEqual(groups('0001'));
  return groups('0001').map((group) => Number.parseInt(group[53074]!, 16) / 256);
}

async function open() {
  const { result } = renderHook(() => useTimePlan('one'));
  await act(async () => {});
  return {
    plan: () => result.current,
    hours: () => result.current.slots.map(({ timeRange }) => Number(timeRange.slice(0, 2))),
    change: (...hours: number[]) => act(async () => result.current.change({ slots: slots(...hours) })),
    confirm: () => act(async () => result.current.confirm()),
  };
}

/** Reads again, and gives the way to let the answer come. */
async function readLate(page: Awaited<ReturnType<typeof open>>): Promise<() => void> {
  mockIsLate = true;
  await act(async () => void page.plan().fetched.reload());
  mockIsLate = false;
  return mockLate!;
}

beforeEach(() => {
  mockHeld.clear();
  mockStatus = 'SUCCESS';
  mockDecided = Promise.resolve();
});

test('after each send the device holds these slots and no others', async () => {
  const page = await open();
  for (const hours of [[6, 2], [1, 2, 3, 4, 5], [3], [], [7, 8]]) {
    await page.change(...hours);
    await page.confirm();
    expect(inForce()).toEqual([...hours].sort());
    expect(page.plan().canConfirm).toBe(false);
  }
  expect(mockHeld.size).toBe(48);
});

test.each(['FAILED', 'SENDING', ''])('a plan with the last status "%s" can be sent again', async (status) => {
  const page = await open();
  await page.change(9);
  mockStatus = status;
  await page.confirm();
  expect([page.hours(), page.plan().canConfirm]).toEqual([[9], true]);
  mockStatus = 'SUCCESS';
  await page.confirm();
  expect([inForce(), page.plan().canConfirm]).toEqual([[9], false]);
});

test('what is changed during a read stays; a later read replaces it', async () => {
  const page = await open();
  const answer = await readLate(page);
  await page.change(9);
  await act(async () => answer());
  expect([page.hours(), page.plan().canConfirm]).toEqual([[9], true]);

  const answerEarlier = await readLate(page);
  mockStatus = 'FAILED';
  await page.confirm();
  await act(async () => answerEarlier());
  expect([page.hours(), page.plan().canConfirm]).toEqual([[9], true]);

  await act(async () => page.plan().fetched.reload());
  expect([page.hours(), page.plan().canConfirm]).toEqual([[], false]);
});

test('a plan that the device has not taken yet stays, whatever the cloud tells', async () => {
  const page = await open();
  await page.change(9);
  mockStatus = 'FAILED';
  let decide = () => {};
  mockDecided = new Promise((resolve) => (decide = resolve));
  await act(async () => void page.plan().confirm());
  await act(async () => page.plan().fetched.reload());
  expect([page.hours(), page.plan().canConfirm]).toEqual([[9], false]);
  await act(async () => decide());
  expect([page.hours(), page.plan().canConfirm]).toEqual([[9], true]);
});

test('the slots of a device can all be deleted, those of an empty one need not be', async () => {
  const empty = await open();
  await empty.change();
  expect(empty.plan().canConfirm).toBe(false);
  await empty.change(9);
  await empty.confirm();

  const page = await open();
  expect(page.hours()).toEqual([9]);
  await page.change();
  await page.confirm();
  expect([inForce(), page.plan().canConfirm]).toEqual([[], false]);
});

test('a plan that is confirmed later does not arrive earlier', async () => {
  const page = await open();
  await page.change(9);
  mockIsLate = true;
  await act(async () => void page.plan().confirm());
  mockIsLate = false;
  await page.change(10);
  await act(async () => void page.plan().confirm());
  await act(async () => mockLate!());
  expect([inForce(), page.plan().canConfirm]).toEqual([[10], false]);
});

test('what is changed after a failed reading outlives the next try', async () => {
  jest.useFakeTimers();
  const page = await open();
  mockFails = true;
  await act(async () => void page.plan().fetched.reload());
  expect(page.plan().fetched).toMatchObject({ hasFailed: true, state: 'value' });
  await page.change(9);
  expect(page.hours()).toEqual([9]);
  mockFails = false;
  await act(async () => jest.advanceTimersByTime(31_000));
  expect(page.plan().fetched.hasFailed).toBe(false);
  expect(page.hours()).toEqual([9]);
  jest.useRealTimers();
});

test('a slot chosen on the next page outlives a reading that this page gave up', async () => {
  const { result, rerender } = renderHook(() => useTimePlan('one'));
  await act(async () => {});
  mockIsLate = true;
  await act(async () => void result.current.fetched.reload());
  mockIsLate = false;
  mockFocused = false;
  rerender({});
  await act(async () => {});
  await act(async () => result.current.change({ slots: slots(9) }));
  mockFocused = true;
  rerender({});
  await act(async () => {});
  expect(result.current.slots).toHaveLength(1);
});

test('a plan that the device has taken gives way to whatever it tells later, also to a retry', async () => {
  jest.useFakeTimers();
  const page = await open();
  await page.change(9);
  await page.confirm();
  const elsewhere = await open();
  await elsewhere.change(7);
  await elsewhere.confirm();
  mockFails = true;
  await act(async () => void page.plan().fetched.reload());
  mockFails = false;
  await act(async () => jest.advanceTimersByTime(31_000));
  expect([page.hours(), page.plan().canConfirm]).toEqual([[7], false]);
  jest.useRealTimers();
});
