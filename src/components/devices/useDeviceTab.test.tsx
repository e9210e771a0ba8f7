import { act, renderHook } from '@testing-library/react-native';
import { selectedDevice } from '@/core/session/sessionGlobals';
import { useDeviceTab } from './useDeviceTab';

let mockComeToFront: () => void;
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({}),
  useFocusEffect: (effect: () => void) => {
    mockComeToFront = effect;
  },
}));
jest.mock('@/components/header/useTabHeader', () => ({ useTabHeader: () => {} }));

test('the first tab is still that of its device when another one was opened from it', () => {
  const charger = { sn: 'A1A0240000310036', name: 'Car port', stationId: '1' };
  Object.assign(selectedDevice, charger);
  const { result } = renderHook(() => useDeviceTab({ isFirst: true }));
  Object.assign(selectedDevice, { sn: 'A1A0240000410036', name: 'Garage' });
  act(() => mockComeToFront());
  expect([result.current, selectedDevice]).toEqual([charger, charger]);
});
