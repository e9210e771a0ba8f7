import { act, renderHook } from '@testing-library/react-native';
import { getChargingStationBase, requestChargingStop } from '@/api/deviceApi';
import { useCharger } from './useCharger';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/api/alarmApi', () => ({ queryalarmNums: async () => 0 }));
jest.mock('@/api/deviceApi', () => ({ getChargingStationBase: jest.fn(), requestChargingStop: jest.fn() }));

const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an order is followed by the next one once the charger has told its state, or soon after on a bad line', async () => {
  const answers: (() => void)[] = [];
  jest
    .mocked(getChargingStationBase)
    .mockImplementation(
      () => new Promise((resolve) => answers.push(() => resolve({ chargerStatus: 'CHARGING' } as never))),
    );
  const { result } = renderHook(() => useCharger('C1'));
  const order = () => act(async () => result.current.order(async () => {}));

  await order();
  await wait(5);
  expect(result.current.isBusy).toBe(true);
  await act(async () => answers.at(-1)?.());
  expect(result.current.isBusy).toBe(false);

  await order();
  await wait(5);
  expect(result.current.isBusy).toBe(true);
  await wait(5);
  expect(result.current.isBusy).toBe(false);
});

test('a charge can be stopped 4 s after any order, whether that has got a reply or not', async () => {
  jest.mocked(getChargingStationBase).mockResolvedValue({ chargerStatus: 'CHARGING' } as never);
  const silence = () => new Promise<never>(() => {});
  jest.mocked(requestChargingStop).mockImplementation(silence);
  const { result } = renderHook(() => useCharger('C1'));
  await act(async () => result.current.order(silence));
  for (const times of [1, 2]) {
    await wait(3.9);
    expect(result.current.isWaiting).toBe(true);
    await wait(0.1);
    expect(result.current).toMatchObject({ isWaiting: false, isBusy: true });
    await act(async () => result.current.stop());
    expect(requestChargingStop).toHaveBeenCalledTimes(times);
  }
});

test('a charge that was stopped shows it as soon as the page has waited for the charger', async () => {
  jest.mocked(getChargingStationBase).mockResolvedValue({ chargerStatus: 'CHARGING' } as never);
  jest.mocked(requestChargingStop).mockResolvedValue(undefined as never);
  const { result } = renderHook(() => useCharger('C1'));
  await act(async () => result.current.stop());
  jest.mocked(getChargingStationBase).mockResolvedValue({ chargerStatus: 'READY_TO_CHARGE' } as never);
  await wait(4);
  expect(result.current.charger.value).toMatchObject({ chargerStatus: 'READY_TO_CHARGE' });
});
