import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { SingleStationData } from '@/api/stationApi';
import { store } from '@/core/store/store';
import { EnergyFlowCard } from './EnergyFlowCard';

let mockFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockFocused }));
jest.mock('@/platform/reducedMotion', () => ({ useReducedMotion: () => false }));

const data = {
  status: 'ONLINE',
  pvPower: 5.16,
  pvPowerStr: '5.16',
  pvPowerUnit: 'kW',
  meterPower: null,
  meterPowerStr: null,
  batteryPower: null,
  batteryPowerStr: null,
  totalLoadPower: 0,
  totalLoadPowerStr: '0.00',
  totalLoadPowerUnit: 'kW',
  loadPowerStr: '0.00',
  chargingStationPowerStr: null,
  totalThirdPowerGeneration: null,
  totalThirdPowerGenerationStr: null,
} as SingleStationData;

const card = (powerData: SingleStationData | null) => (
  <Provider store={store}>
    <EnergyFlowCard status="ONLINE" powerData={powerData} />
  </Provider>
);

function show(powerData: SingleStationData | null) {
  const view = render(card(powerData));
  fireEvent(screen.getByText('Normal'), 'layout', { nativeEvent: { layout: { width: 358 } } });
  return view;
}

beforeEach(() => {
  jest.useFakeTimers();
  mockFocused = true;
});

const settle = () => act(() => jest.advanceTimersByTime(400));

test('a node opens its details until they are pressed or the page is left', () => {
  const { rerender } = show(data);
  fireEvent.press(screen.getByRole('button', { name: 'Consumption: 0.00 kW' }));
  settle();
  expect(screen.getByText('Other consumption')).toBeTruthy();
  expect(screen.queryByText('EV charger')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: /Close/ }));
  settle();
  expect(screen.queryByText('Other consumption')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'PV power: 5.16 kW' }));
  settle();
  mockFocused = false;
  rerender(card({ ...data }));
  settle();
  expect(screen.queryByRole('button', { name: /Close/ })).toBeNull();
});

test.each([
  ['a figure is missing', data, 'Grid power: --'],
  ['the station is offline', { ...data, status: 'OFFLINE' }, 'PV power: --'],
])('nothing opens while %s', (_, record, name) => {
  show(record);
  fireEvent.press(screen.getByRole('button', { name }));
  settle();
  expect(screen.queryByRole('button', { name: /Close/ })).toBeNull();
});
