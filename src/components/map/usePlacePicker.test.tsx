import { act, renderHook } from '@testing-library/react-native';
import type { LngLat } from '@/platform/MapView.types';
import { geocoding, type Place } from './geocoding';
import { phonePosition } from './phonePosition';
import { usePlacePicker } from './usePlacePicker';

jest.mock('./geocoding');
jest.mock('./phonePosition');

const oslo: Place = {
  id: 'place.1',
  text: 'Oslo',
  place_name: 'Oslo, Norway',
  center: [10.75, 59.91],
  context: [{ id: 'country.1', text: 'Norway', short_code: 'no' }],
};

test('a position that is found late replaces nothing that was chosen meanwhile', async () => {
  let find: (position: LngLat) => void = () => {};
  jest.mocked(phonePosition).mockReturnValue(new Promise((resolve) => (find = resolve)));
  jest.mocked(geocoding).mockResolvedValue([{ ...oslo, place_name: 'Elsewhere' }]);
  const { result } = renderHook(() => usePlacePicker());
  expect(result.current.isChosen).toBe(false);

  act(() => result.current.choose(oslo));
  expect(result.current.isChosen).toBe(true);
  await act(async () => find([1, 2]));
  expect(result.current.place).toMatchObject({ text: 'Oslo, Norway', center: [10.75, 59.91], countryShortCode: 'no' });
});

test('a point without a name is a place too', () => {
  const { result } = renderHook(() => usePlacePicker({ text: '', value: '', longitude: 10, latitude: 60 }));
  expect(result.current.isChosen).toBe(true);
});

test('a tap chooses its own point under the name of the place there, and nothing where there is none', async () => {
  const start = { text: 'Hill 7', value: 'Hill 7', longitude: 10, latitude: 60 };
  const { result } = renderHook(() => usePlacePicker(start));
  expect(result.current.place).toMatchObject({ text: 'Hill 7', center: [10, 60] });

  jest.mocked(geocoding).mockResolvedValue([oslo]);
  await act(async () => result.current.tap([10.7, 59.9]));
  expect(result.current.place).toMatchObject({ text: 'Oslo, Norway', center: [10.7, 59.9] });

  jest.mocked(geocoding).mockResolvedValue([]);
  await act(async () => result.current.tap([0, 0]));
  expect(result.current.place.center).toEqual([10.7, 59.9]);
});
