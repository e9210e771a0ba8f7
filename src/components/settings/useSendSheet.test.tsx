import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CloudError } from '@/api/CloudError';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { useSendSheet } from './useSendSheet';

jest.mock('@/components/kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));

const lines = [
  { code: 'one', title: 'Limit', value: '5 kW' },
  { code: 'two', title: 'Watchdog' },
];

let send: ReturnType<typeof useSendSheet>['send'];

function Page() {
  const sheet = useSendSheet();
  ({ send } = sheet);
  return sheet.sheet;
}

const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));

/** Starts to send; the outcome comes when the test wants it. */
async function start() {
  const work = jest.fn();
  let closed: Promise<readonly string[]> | undefined;
  await act(async () => {
    closed = send(lines, () => new Promise((resolve, reject) => work({ resolve, reject })));
  });
  // The second half of a double press on the page's own button.
  confirm();
  expect(screen.getByText('Limit')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(500));
  const [{ resolve, reject }] = work.mock.lastCall;
  const end = (failed: readonly string[]) => act(async () => resolve(failed));
  const fail = () => act(async () => reject(new CloudError('refused', 'The device is busy')));
  return { closed, end, fail };
}

jest.useFakeTimers();

beforeEach(async () => {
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

it('holds a sheet that must not be closed before the end', async () => {
  let closed = false;
  await act(async () => {
    void send(lines, () => new Promise(() => {}), true).then(() => {
      closed = true;
    });
  });
  act(() => jest.advanceTimersByTime(500));
  await act(async () => confirm());
  expect(closed).toBe(false);
  expect(screen.getByText('Limit')).toBeOnTheScreen();
});
