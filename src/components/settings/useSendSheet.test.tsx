import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CloudError, type CloudProblem } from '@/api/CloudError';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { endSession } from '@/core/session/endSession';
import { showToast } from '@/core/toast/Toast';
import { useSendSheet } from './useSendSheet';

jest.mock('@/components/kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));
jest.mock('@/core/toast/Toast', () => ({ ...jest.requireActual('@/core/toast/Toast'), showToast: jest.fn() }));

const lines = [
  { code: 'one', title: 'Limit', value: '5 kW' },
  { code: 'two', title: 'Watchdog' },
];

let send: ReturnType<typeof useSendSheet>['send'];

function Page() {
  const sheet = useSendSheet('A1');
  ({ send } = sheet);
  return sheet.sheet;
}

const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));

const onLate = jest.fn();

/** Starts to send; the outcome comes when the test wants it. */
async function start() {
  const work = jest.fn();
  let closed: Promise<readonly string[]> | undefined;
  await act(async () => {
    closed = send(lines, (signal) => new Promise((resolve, reject) => work({ resolve, reject, signal })), { onLate });
  });
  // The second half of a double press on the page's own button.
  confirm();
  expect(screen.getByText('Limit')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(500));
  const [{ resolve, reject, signal }] = work.mock.lastCall;
  const end = (failed: readonly string[]) => act(async () => resolve({ failed }));
  const fail = (problem: CloudProblem = 'refused') =>
    act(async () => reject(new CloudError(problem, 'The device is busy')));
  return { closed, end, fail, signal: signal as AbortSignal };
}

jest.useFakeTimers();

beforeEach(async () => {
  jest.mocked(showToast).mockClear();
  await switchLanguage('en');
  render(<Page />);
});

it('tells each line its outcome and ends with what has not succeeded', async () => {
  const { closed, end } = await start();
  expect(screen.getByText('Total 2')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Succeed')).toBeNull();
  await end(['two']);
  expect(screen.getByText('Total 2, Succeed 1, Fail 1')).toBeOnTheScreen();
  expect(screen.getAllByLabelText('Fail')).toHaveLength(1);
  confirm();
  await expect(closed).resolves.toEqual(['two']);
  expect(screen.queryByText('Limit')).toBeNull();
});

it('counts nothing as done without an answer', async () => {
  const failing = await start();
  await failing.fail();
  expect(screen.getByText('Total 2, Succeed 0, Fail 2')).toBeOnTheScreen();
  expect(screen.getByRole('alert')).toHaveTextContent('The device is busy');
  confirm();
  await expect(failing.closed).resolves.toEqual(['one', 'two']);

  const impatient = await start();
  confirm();
  await expect(impatient.closed).resolves.toEqual(['one', 'two']);

  await start();
  await impatient.end([]);
  expect(screen.getByText('Total 2')).toBeOnTheScreen();
});

it('calls nothing failed whose answer was lost', async () => {
  const { fail } = await start();
  await fail('no answer');
  expect(screen.getByText('Total 2, Succeed 0')).toBeOnTheScreen();
  expect(screen.getByRole('alert')).toHaveTextContent(/Not confirmed: Limit, Watchdog/);
});

describe('without its sheet', () => {
  const toasts = () => jest.mocked(showToast).mock.calls.map(([toast]) => (toast as { title: string }).title);

  it.each([
    ['refused in part', ['two'], 'A1\nWatchdog: Sending to the device failed.'],
    ['done', [], 'A1\nLimit, Watchdog: Done'],
  ])('a send is told of when it is %s, and counts for the page', async (_name, failed, toast) => {
    const { end } = await start();
    await act(async () => confirm());
    onLate.mockClear();
    await end(failed);
    expect(toasts()).toEqual([toast]);
    expect(onLate).toHaveBeenCalledWith(failed);
  });

  it('a send goes on without its page, until the user is logged out', async () => {
    const { fail, signal } = await start();
    await act(async () => confirm());
    const { fail: failLater } = await start();
    onLate.mockClear();
    screen.unmount();
    expect(signal.aborted).toBe(false);
    await fail();
    expect(toasts()).toEqual(['A1\nLimit, Watchdog: The device is busy']);
    endSession();
    expect(signal.aborted).toBe(true);
    await failLater();
    expect(toasts()).toHaveLength(1);
    expect(onLate).not.toHaveBeenCalled();
  });

  it('a send that was seen is not told of again', async () => {
    const { end } = await start();
    await end(['two']);
    await act(async () => confirm());
    expect(toasts()).toEqual([]);
  });
});

it('holds a sheet that must not be closed before the end', async () => {
  let closed = false;
  await act(async () => {
    void send(lines, () => new Promise(() => {}), { isHeld: true }).then(() => {
      closed = true;
    });
  });
  act(() => jest.advanceTimersByTime(500));
  await act(async () => confirm());
  expect(closed).toBe(false);
  expect(screen.getByText('Limit')).toBeOnTheScreen();
});
