import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { closeLayers, Layers } from '@/platform/layers';
import { ask, choose, chooseEntry, chooseTime, tell } from './questions';

/** Asks and leaves the answer for later. */
async function asked<Answer>(question: () => Promise<Answer>) {
  let answer: Promise<Answer>;
  await act(async () => {
    answer = question();
  });
  return { answer: answer! };
}
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-31T12:00:00') });
  render(<Layers />);
});
afterEach(() => jest.useRealTimers());

test('a question stays open and asks nothing twice while its work runs, and a failure is no yes', async () => {
  const ends: ((isDone: boolean) => void)[] = [];
  const work = jest.fn(
    () => new Promise((resolve, reject) => ends.push((isDone) => (isDone ? resolve(null) : reject(new Error('busy'))))),
  );
  for (const isDone of [true, false]) {
    const { answer } = await asked(() => ask({ title: 'Delete?', text: 'For ever', yes: 'Delete', work }));
    const button = screen.getByText('Delete');
    // The first one gets the focus.
    expect(screen.getAllByRole('button')[0]).toHaveTextContent('Cancel');
    await press('Delete');
    await act(async () => void fireEvent.press(button));
    await press('Cancel');
    expect(screen.getByText('Delete?')).toBeOnTheScreen();
    await act(async () => ends.pop()!(isDone));
    await expect(answer).resolves.toBe(isDone);
    act(() => jest.runAllTimers());
  }
  expect(work).toHaveBeenCalledTimes(2);
});

test('a question that stays open can be answered again after a failure', async () => {
  const work = jest.fn().mockRejectedValueOnce(new Error('lost')).mockResolvedValueOnce(null);
  const { answer } = await asked(() => ask({ title: 'Agree?', text: '', yes: 'Agree', work, staysOpen: true }));
  await press('Agree');
  await press('Agree');
  await expect(answer).resolves.toBe(true);
});

test('what is left without an answer is a no, nothing chosen, or taken note of', async () => {
  const questions: (() => Promise<unknown>)[] = [
    () => ask({ title: 'Leave?', text: '' }),
    () => tell('Note', 'text'),
    () => choose([{ name: 'one' }]),
    () => chooseTime('HH:mm'),
  ];
  const open = [];
  for (const question of questions) open.push(await asked(question));
  act(closeLayers);
  await expect(Promise.all(open.map(({ answer }) => answer))).resolves.toEqual([
    false,
    undefined,
    undefined,
    undefined,
  ]);
});

test('a wheel begins at the chosen option, and one without options gives none', async () => {
  const options = [
    { id: 1, name: 'one' },
    { id: 2, name: 'two' },
  ];
  for (const [given, expected] of [
    [options, options[1]],
    [[], undefined],
  ] as const) {
    const { answer } = await asked(() => choose(given, ({ id }) => id === 2));
    await press('OK');
    await expect(answer).resolves.toBe(expected);
    act(() => jest.runAllTimers());
  }
});

test('an entry of a menu is the answer, its cancel row is none', async () => {
  const entries = [{ id: 'camera', name: 'Camera' }];
  for (const [row, expected] of [
    ['Camera', entries[0]],
    ['Cancel', undefined],
  ] as const) {
    const { answer } = await asked(() => chooseEntry(entries));
    await press(row);
    await expect(answer).resolves.toBe(expected);
    act(() => jest.runAllTimers());
  }
});

test.each([
  ['HH:mm', { now: '07:45' }, '07:45'],
  ['YYYY-MM-DD', { now: '2026-03-30', latest: '2026-03-31' }, '2026-03-30'],
  ['YYYY-MM', {}, '2026-03'],
  ['YYYY-MM-DD HH:mm:ss', { now: '2025-12-24 18:05:09' }, '2025-12-24 18:05:09'],
])('%s is given as it is written', async (format, limits, expected) => {
  const { answer } = await asked(() => chooseTime(format, limits));
  await press('OK');
  await expect(answer).resolves.toBe(expected);
});
