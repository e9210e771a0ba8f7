import { act, renderHook } from '@testing-library/react-native';
import { CloudError } from '@/api/CloudError';
import { useMeterCheck } from './useMeterCheck';

const askStatus = jest.fn();
const startIt = jest.fn();
const askResult = jest.fn();
const requests = { askStatus, start: startIt, askResult };

const ready = { deviceStatus: 2, faultArmFlag2: 0, meterConnected: 1, checking: 0, meterStatus: 1 };
const running = { bit0: 1, bit1: 1, bit2: 0, bit3: 0 };
const right = { bit0: 1, bit1: 0, bit2: 1, bit3: 0 };

beforeEach(() => {
  jest.useFakeTimers();
  askStatus.mockReset().mockResolvedValue(ready);
  startIt.mockReset().mockResolvedValue(true);
  askResult.mockReset().mockResolvedValue(running);
});

const pass = async (seconds: number) => {
  for (let second = 0; second < seconds; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
};

async function press() {
  const { result, unmount } = renderHook(() => useMeterCheck('A1', requests));
  await act(async () => result.current.start());
  return { check: () => result.current, unmount };
}

test.each([
  ['that was started', {}, 1],
  ['that somebody else has just started', { checking: 1 }, 0],
])(
  'a verdict ends a check %s, but not the one that the device still tells of an earlier check',
  async (_, status, starts) => {
    askStatus.mockResolvedValue({ ...ready, ...status });
    askResult.mockResolvedValue(right);
    const { check } = await press();
    await pass(9);
    expect([check().isBusy, check().secondsLeft, askResult.mock.calls.length]).toEqual([true, 111, 0]);
    askResult.mockResolvedValue(running);
    await pass(10);
    expect([check().isBusy, askResult.mock.calls.length]).toEqual([true, 1]);
    askResult.mockResolvedValue(right);
    await pass(1);
    expect(check()).toMatchObject({ isBusy: false, finding: { name: 'connectedCorrect' } });
    expect(startIt.mock.calls).toEqual(Array(starts).fill(['A1', '1']));
  },
);

test('a check that runs already is joined, and one that the device refuses ends', async () => {
  askStatus.mockResolvedValue({ ...ready, checking: 1 });
  const joined = await press();
  await pass(10);
  expect([joined.check().isBusy, startIt.mock.calls.length, askResult.mock.calls.length]).toEqual([true, 0, 1]);

  askStatus.mockResolvedValue(ready);
  startIt.mockResolvedValue(false);
  const refused = await press();
  expect(refused.check()).toMatchObject({ isBusy: false, hasRun: true, finding: undefined });
});

test.each([
  ['is followed when the device runs it', 1, true],
  ['is over when the device does not', 0, false],
])('a check whose start got no reply %s', async (_, checking, isFollowed) => {
  askStatus.mockResolvedValueOnce(ready).mockResolvedValueOnce({ ...ready, checking });
  startIt.mockRejectedValue(new CloudError('no answer'));
  const { check } = await press();
  expect([check().isBusy, startIt.mock.calls.length]).toEqual([isFollowed, 1]);
});

test('after two minutes the user is asked, and a late verdict answers the question', async () => {
  const { check } = await press();
  await pass(120);
  expect([check().isLate, askResult.mock.calls.length]).toEqual([true, 12]);
  await pass(30);
  expect(askResult).toHaveBeenCalledTimes(12);

  let answer = (_: typeof right) => {};
  askResult.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  await act(async () => check().keepWaiting());
  expect([check().isLate, check().secondsLeft]).toEqual([false, 120]);
  await pass(120);
  expect(check().isLate).toBe(true);
  await act(async () => answer(right));
  expect(check()).toMatchObject({ isLate: false, finding: { name: 'connectedCorrect' } });
});

test('as long as the device has not taken the order, nobody asks for the result of an earlier check', async () => {
  startIt.mockReturnValue(new Promise(() => {}));
  askResult.mockResolvedValue(right);
  const { check } = await press();
  await pass(120);
  await act(async () => check().keepWaiting());
  await pass(10);
  expect([check().isBusy, askResult.mock.calls.length]).toEqual([true, 0]);
});

test('a lost network does not end it, but a refusal and leaving the page do', async () => {
  askResult.mockRejectedValueOnce(new CloudError('no network')).mockRejectedValueOnce(new CloudError('refused'));
  const failed = await press();
  await pass(10);
  expect(failed.check()).toMatchObject({ isBusy: true, secondsLeft: 110 });
  await pass(10);
  expect(failed.check()).toMatchObject({ isBusy: false, finding: undefined });

  const left = await press();
  await pass(10);
  left.unmount();
  const asked = askResult.mock.calls.length;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(askResult).toHaveBeenCalledTimes(asked);
});

test.each([
  ['a check that runs is joined', { checking: 1 }, true],
  ['without one nothing happens', {}, false],
  ['nor where a part is not ready', { checking: 1, deviceStatus: 5 }, false],
])('when the page opens, %s', async (_, status, isJoined) => {
  askStatus.mockResolvedValue({ ...ready, ...status });
  const { result } = renderHook(() => useMeterCheck('A1', requests));
  await act(async () => result.current.join());
  expect(result.current).toMatchObject({ isBusy: isJoined, hasRun: isJoined });
  // Its verdict may still be that of an earlier check.
  expect(askResult).not.toHaveBeenCalled();
  await pass(10);
  expect([startIt.mock.calls.length, askResult.mock.calls.length]).toEqual([0, Number(isJoined)]);
});
