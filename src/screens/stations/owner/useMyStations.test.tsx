import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getStationList } from '@/api/ownerStationApi';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { store } from '@/core/store/store';
import { useMyStations } from './useMyStations';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/api/ownerStationApi', () => ({ getStationList: jest.fn() }));

const stations = [
  { _id: '1', stationName: 'Lane' },
  { _id: '2', stationName: 'Farm' },
];

test('the stations stay while another one is chosen, which gets the name that it has by now', async () => {
  jest.mocked(getStationList).mockResolvedValue(stations as never);
  const { result } = renderHook(useMyStations, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => {});
  act(() => void store.dispatch(updateOwnerSelectStation({ id: '2', name: 'Old Farm' })));
  expect(result.current).toMatchObject({ state: 'loading', value: stations });
  await act(async () => {});
  expect(store.getState().user.ownerSelectStation).toEqual({ id: '2', name: 'Farm' });
});
