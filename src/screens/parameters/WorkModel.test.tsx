import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import WorkModel from './WorkModel';

const mockRead = jest.fn();
const mockAnswer = jest.fn();
/** What each send tells when it ends after its sheet was closed. */
const mockLate: ((missed: readonly string[]) => void)[] = [];
let mockFailed = ['workMode'];
let mockRoute = '/screens/paramsController/workModel';
jest.mock('@/platform/bluetooth', () => ({}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
  useRoute: () => ({ name: mockRoute }),
}));
jest.mock('@/core/navigation/answers', () => ({ useResult: () => mockAnswer }));
jest.mock('@/core/navigation/usePageParams', () => ({
  usePageParams: () => ({
    sn: 'A110240000130045',
    title: 'Work mode',
    defaultValue: { value: 257 },
    options: [
      { value: 257, text: 'directConnection.quickSetting.generalMode' },
      { value: 258, text: 'directConnection.quickSetting.economicMode' },
      { value: 512, text: 'directConnection.quickSetting.offGridMode' },
    ],
  }),
}));
jest.mock('@/device/cloudSettings/cloudSource', () => ({ cloudSource: () => ({ key: 'device', read: mockRead }) }));
jest.mock('@/device/directSettings/directSource', () => ({ directSource: () => ({ key: 'device' }) }));
jest.mock('@/components/settings/useCommandSheet', () => ({
  useCommandSheet: () => ({
    send: async (_: unknown, onLate: (typeof mockLate)[number]) => {
      mockLate.push(onLate);
      return mockFailed;
    },
  }),
}));

const mode = (name: RegExp) => screen.getByRole('radio', { name });

test('a mode looks set only once the device holds it', async () => {
  await switchLanguage('en');
  let answer = (_: object) => {};
  mockRead.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  render(<WorkModel />);
  fireEvent.press(mode(/Economic/));
  expect(mode(/Economic/)).toBeChecked();
  await act(async () => fireEvent.press(screen.getByText('Confirm')));
  expect(mode(/General/)).toBeChecked();
  await act(async () => answer({ values: { workMode: 259 } }));
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});

test('a mode that the device takes late does not stand for the one sent since', async () => {
  await switchLanguage('en');
  jest.useFakeTimers();
  mockRead.mockResolvedValue({ values: { workMode: 257 } });
  mockLate.length = 0;
  render(<WorkModel />);
  for (const name of [/Economic/, /Off-?grid/i]) {
    fireEvent.press(mode(name));
    await act(async () => fireEvent.press(screen.getByText('Confirm')));
    // A second press within a second does not count.
    await act(async () => jest.advanceTimersByTime(1000));
  }
  mockLate[0]([]);
  expect(mockAnswer).not.toHaveBeenCalled();
  mockLate[1]([]);
  expect(mockAnswer).toHaveBeenCalledWith({ value: 512 });
});

test('a mode chosen while the device is asked for the one before stays chosen', async () => {
  await switchLanguage('en');
  mockAnswer.mockClear();
  let tell = (_: object) => {};
  mockRead.mockReturnValue(
    new Promise((resolve) => {
      tell = resolve;
    }),
  );
  render(<WorkModel />);
  fireEvent.press(mode(/Economic/));
  await act(async () => fireEvent.press(screen.getByText('Confirm')));
  fireEvent.press(mode(/Off-?grid/i));
  await act(async () => tell({ values: { workMode: 258 } }));
  expect(mockAnswer).not.toHaveBeenCalled();
  expect(mode(/Off-?grid/i)).toBeChecked();
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
});

test('only at the device itself the mode that it has can be confirmed', async () => {
  await switchLanguage('en');
  mockAnswer.mockClear();
  mockFailed = [];
  const confirm = () => act(async () => fireEvent.press(screen.getByText('Confirm')));
  const { unmount } = render(<WorkModel />);
  await confirm();
  expect(mockAnswer).not.toHaveBeenCalled();
  unmount();
  mockRoute = 'directConnection/paramSetting/workModel';
  render(<WorkModel />);
  await confirm();
  expect(mockAnswer).toHaveBeenCalledWith({ value: 257 });
});
