import { act, renderHook } from '@testing-library/react-native';
import { CloudError, type CloudProblem } from '@/api/CloudError';
import { showAlert } from '@/platform/alert';
import { useOrderOnce } from './useOrderOnce';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const order = jest.fn();
const isUpgrading = jest.fn();
const failWith = (problem: CloudProblem) => order.mockRejectedValueOnce(new CloudError(problem));

/** Presses the button so many times; gives how each went. */
async function press(times: number): Promise<string[]> {
  const { result } = renderHook(() => useOrderOnce(order, isUpgrading));
  const outcomes: string[] = [];
  for (let time = 0; time < times; time++) {
    await act(async () => {
      outcomes.push(
        await result.current().then(
          () => 'ordered',
          () => 'failed',
        ),
      );
    });
  }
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
