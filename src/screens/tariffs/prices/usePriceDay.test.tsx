import { act, renderHook } from '@testing-library/react-native';
import { onReturn } from '@/platform/appState';
import { usePriceDay } from './usePriceDay';

const mockDays: string[] = [];
const mockPrice: { today: number | null } = { today: 0.3 };
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/platform/appState', () => ({ onReturn: jest.fn() }));
jest.mock('@/api/httpClient', () => ({
  __esModule: true,
  default: async ({ url }: { url: string }) => {
    const [date] = /[\d-]{10}$/.exec(url) ?? [];
    if (!date) return {};
    mockDays.push(date);
    return { points: [{ order: 0, name: '00:00', standardPrice: mockPrice.today }], profileUnit: date };
  },
}));

beforeEach(() => {
  mockDays.length = 0;
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 23, 50) });
});
afterEach(() => jest.useRealTimers());

const open = async () => {
  const { result } = renderHook(() => usePriceDay('A1'));
  await act(async () => {});
  return () => result.current.unit;
};

test('the prices of today are those of the new day once it has begun', async () => {
  const shown = await open();
  expect(shown()).toBe('2026-05-20');
  await act(() => jest.advanceTimersByTimeAsync(11 * 60_000));
  expect([shown(), mockDays]).toEqual(['2026-05-21', ['2026-05-20', '2026-05-21']]);
});

test('whoever comes back to the app finds the prices renewed, the next morning those of that day', async () => {
  const shown = await open();
  const comeBack = () => act(async () => jest.mocked(onReturn).mock.lastCall?.[0]());
  await comeBack();
  expect(mockDays).toEqual(['2026-05-20', '2026-05-20']);
  jest.setSystemTime(new Date(2026, 4, 21, 7));
  await comeBack();
  expect(shown()).toBe('2026-05-21');
});

test.each([
  [0.3, 'value'],
  [null, 'empty'],
])('a day whose hours cost %p is shown as %s', async (price, state) => {
  mockPrice.today = price;
  const { result } = renderHook(() => usePriceDay('A1'));
  await act(async () => {});
  expect(result.current.state).toBe(state);
});
