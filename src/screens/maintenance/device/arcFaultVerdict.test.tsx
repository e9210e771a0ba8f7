import { CloudError } from '@/api/CloudError';
import { getAfciCheckRes } from '@/api/deviceTestApi';
import { showNotice } from '@/platform/notices';
import { arcFaultVerdict } from './arcFaultVerdict';

jest.mock('@/api/deviceTestApi', () => ({ getAfciCheckRes: jest.fn() }));
jest.mock('@/platform/notices', () => ({ showNotice: jest.fn() }));
const ask = jest.mocked(getAfciCheckRes);

beforeEach(() => {
  jest.useFakeTimers();
  ask.mockReset();
});

function startTest(signal = new AbortController().signal) {
  const ended = jest.fn();
  const begin = Date.now();
  arcFaultVerdict('A1', signal).then(
    (verdict) => ended(verdict, Date.now() - begin),
    () => ended('no verdict'),
  );
  return ended;
}

test('the first final answer ends the test', async () => {
  ask.mockResolvedValueOnce('Testing').mockResolvedValueOnce('Failed');
  const ended = startTest();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ended).toHaveBeenCalledWith('Failed', 10_000);
});

test('a device that never tells is asked 13 times and given up after 140 s', async () => {
  ask.mockResolvedValue('Testing');
  const ended = startTest();
  await jest.advanceTimersByTimeAsync(139_000);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(ended).toHaveBeenCalledWith(undefined, 140_000);
  expect(ask).toHaveBeenCalledTimes(13);
});

test('whoever leaves the page asks no more', async () => {
  ask.mockResolvedValue('Testing');
  const page = new AbortController();
  const ended = startTest(page.signal);
  await jest.advanceTimersByTimeAsync(15_000);
  page.abort();
  await jest.advanceTimersByTimeAsync(140_000);
  expect(ended).toHaveBeenCalledWith('no verdict');
  expect(ask).toHaveBeenCalledTimes(2);
});

test('whoever was away longer than the test may take still hears how it ended', async () => {
  ask.mockResolvedValueOnce('Testing').mockResolvedValueOnce('Success');
  const ended = startTest();
  await jest.advanceTimersByTimeAsync(5000);
  // While the app rests, so do its timers: what is due comes all at once.
  jest.advanceTimersByTime(300_000);
  await jest.advanceTimersByTimeAsync(0);
  expect(ended).toHaveBeenCalledWith('Success', expect.anything());
});

test('the test goes on without the network, which gives no verdict; only a refusal ends it', async () => {
  ask.mockRejectedValueOnce(new CloudError('no network')).mockResolvedValueOnce('Success');
  const ended = startTest();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ended).toHaveBeenCalledWith('Success', 10_000);

  ask.mockResolvedValueOnce('Testing').mockRejectedValue(new CloudError('no network'));
  const unknown = startTest();
  await jest.advanceTimersByTimeAsync(140_000);
  expect(unknown).toHaveBeenCalledWith('no verdict');
  expect(showNotice).toHaveBeenCalledTimes(1);

  ask.mockRejectedValueOnce(new CloudError('refused'));
  const refused = startTest();
  await jest.advanceTimersByTimeAsync(0);
  expect(refused).toHaveBeenCalledWith('no verdict');
});
