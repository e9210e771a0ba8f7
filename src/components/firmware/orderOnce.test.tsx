import { CloudError, type CloudProblem } from '@/api/CloudError';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { showAlert } from '@/platform/alert';
import { orderOnce } from './orderOnce';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const order = jest.fn();
const isUpgrading = jest.fn();
const failWith = (problem: CloudProblem) => order.mockRejectedValueOnce(new CloudError(problem));

const orderFor = (...sns: string[]) =>
  orderOnce(sns, order, isUpgrading).then(
    () => 'ordered',
    () => 'failed',
  );

let devices = 0;
/** Presses the button of a new device so many times; gives how each went. */
async function press(times: number): Promise<string[]> {
  const sn = `A${devices++}`;
  const outcomes: string[] = [];
  for (let time = 0; time < times; time++) outcomes.push(await orderFor(sn));
  return outcomes;
}

beforeEach(() => jest.resetAllMocks());

test('an order whose reply was lost counts when the history shows the upgrade', async () => {
  failWith('no network');
  isUpgrading.mockResolvedValue(true);
  expect(await press(1)).toEqual(['ordered']);
  expect(showAlert).not.toHaveBeenCalled();
});

test('it is not given again once the history shows it, nor while the history can’t be had', async () => {
  failWith('no answer');
  jest
    .mocked(isUpgrading)
    .mockResolvedValueOnce(false)
    .mockRejectedValueOnce(new CloudError('no network'))
    .mockRejectedValueOnce(new CloudError('no network'))
    .mockResolvedValueOnce(true);
  expect(await press(3)).toEqual(['failed', 'failed', 'ordered']);
  expect(order).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledTimes(2);
});

test('a refused order is no question', async () => {
  failWith('refused');
  expect(await press(2)).toEqual(['failed', 'ordered']);
  expect(isUpgrading).not.toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});

test('an order on its way, or one that still runs, is not given again; each device has its own', async () => {
  let answer = () => {};
  order.mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)));
  const presses = [orderFor('B1'), orderFor('B1'), orderFor('B2')];
  answer();
  expect(await Promise.all(presses)).toEqual(['ordered', 'ordered', 'ordered']);
  expect(order).toHaveBeenCalledTimes(2);

  isUpgrading.mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  await orderFor('B1');
  expect(order).toHaveBeenCalledTimes(2);
  await orderFor('B1');
  expect(order).toHaveBeenCalledTimes(3);
});

test('an order that hangs does not swallow that of the next user, unless the device is being upgraded', async () => {
  let leave = (_: CloudError) => {};
  const hang = () => new Promise((_, reject) => (leave = reject));
  for (const [sn, isRunning] of [
    ['D1', false],
    ['D2', true],
  ] as const) {
    order.mockReset().mockImplementationOnce(hang);
    const first = orderFor(sn);
    store.dispatch(simpleActions.setToken(`next user of ${sn}`));
    isUpgrading.mockResolvedValue(isRunning);
    expect(await orderFor(sn)).toBe('ordered');
    expect(order).toHaveBeenCalledTimes(isRunning ? 1 : 2);
    leave(new CloudError('cancelled'));
    expect(await first).toBe('failed');
  }
  // That the first one was given up later does not undo the second.
  isUpgrading.mockResolvedValue(true);
  expect(await orderFor('D1')).toBe('ordered');
  expect(order).toHaveBeenCalledTimes(1);
});

test('devices that are upgraded together are ordered while one of them lacks its upgrade, each only once', async () => {
  const upgrading = new Set<string>();
  isUpgrading.mockImplementation(async (sn) => upgrading.has(sn));
  await orderFor('C1');
  upgrading.add('C1');
  await orderFor('C1', 'C2');
  expect(order).toHaveBeenCalledTimes(2);
  upgrading.add('C2');
  await orderFor('C1', 'C2');
  await orderFor('C2');
  expect(order).toHaveBeenCalledTimes(2);
});
