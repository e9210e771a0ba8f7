import { act, renderHook } from '@testing-library/react-native';
import type { ChargerBaseInfo } from '@/api/deviceApi';
import { useShownMode } from './useShownMode';

type Told = Partial<ChargerBaseInfo>;
const ready: Told = { chargerStatus: 'READY_TO_CHARGE', csRunControlModelEnum: 'FAST_CHARGE' };
const green: Told = { chargerStatus: 'CHARGING', csRunControlModelEnum: 'GREEN_CHARGE' };

test("the user's choice holds until the charger does something else, and does not come back", () => {
  const { result, rerender } = renderHook((told: Told) => useShownMode(told), { initialProps: ready });
  act(() => result.current.choose('GREEN_CHARGE'));
  rerender({ ...ready });
  expect(result.current.chargeMode).toBe('GREEN_CHARGE');
  rerender({ ...ready, chargerStatus: 'FINISHED' });
  expect(result.current.chargeMode).toBe('FAST_CHARGE');
  rerender(ready);
  expect(result.current.chargeMode).toBe('FAST_CHARGE');
});

test('the way back from the schedule leads to the mode in which the charger is', () => {
  const { result } = renderHook(() => useShownMode(green));
  act(() => result.current.changeTab());
  expect(result.current.isSchedule).toBe(true);
  act(() => result.current.changeTab());
  expect(result.current).toMatchObject({ isSchedule: false, chargeMode: 'GREEN_CHARGE' });
});
