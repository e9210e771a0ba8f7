import { act, renderHook } from '@testing-library/react-native';
import { getChargingStationBase } from '@/api/deviceApi';
import { useCharger } from './useCharger';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/api/alarmApi', () => ({ queryalarmNums: async () => 0 }));
jest.mock('@/api/deviceApi', () => ({ getChargingStationBase: jest.fn() }));

const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

test('an order is followed by the next one once the charger has told its state, or soon after on a bad line', async () => {
  jest.useFakeTimers();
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
  jest.useRealTimers();
});
