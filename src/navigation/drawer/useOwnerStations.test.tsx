import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { getStationList } from '@/api/ownerStationApi';
import { updateStationList } from '@/core/store/slices/commonSlice';
import { updateOwnerSelectStation } from '@/core/store/slices/userSlice';
import { store } from '@/core/store/store';
import { useOwnerStations } from './useOwnerStations';

jest.mock('@/api/ownerStationApi', () => ({ getStationList: jest.fn() }));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const home = { _id: 'a', stationName: 'Home' };
const barn = { _id: 'b', stationName: 'Barn' };

/** Answers by search text, given when the test says so. */
let pending: { searchFilter: string; answer: (stations: unknown) => void; fail: () => void }[];
const current = () => store.getState().user.ownerSelectStation;
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const open = (search = '') => renderHook(useOwnerStations, { wrapper, initialProps: search });

beforeEach(() => {
  pending = [];
  store.dispatch(updateOwnerSelectStation({}));
  jest.mocked(getStationList).mockImplementation(
    ({ searchFilter }) =>
      new Promise((resolve, reject) => {
        pending.push({ searchFilter, answer: resolve as (stations: unknown) => void, fail: () => reject('No') });
      }),
  );
});

test('the first list settles the current station, a search leaves it, and only the latest search counts', async () => {
  const { result, rerender } = open();
  await act(async () => pending[0].answer([home, barn]));
  expect(result.current.value).toEqual([home, barn]);
  expect(current()).toEqual({ id: 'a', name: 'Home' });

  rerender('b');
  rerender('ba');
  await act(async () => pending[2].answer([barn]));
  await act(async () => pending[1].answer([]));
  expect(result.current.value).toEqual([barn]);
  expect(current()).toEqual({ id: 'a', name: 'Home' });
});

test('the raised flag asks anew and is lowered; a failure changes nothing', async () => {
  const { result } = open();
  await act(async () => pending[0].answer([home]));
  await act(async () => store.dispatch(updateStationList(true)));
  expect(store.getState().common.isUpdateStationList).toBe(false);
  await act(async () => pending[1].fail());
  expect(result.current).toMatchObject({ value: [home], hasFailed: true, isAsking: false });
  expect(current()).toEqual({ id: 'a', name: 'Home' });
});

test('an owner who has left gets no station any more', async () => {
  const { unmount } = open();
  unmount();
  await act(async () => pending[0].answer([home]));
  expect(current()).toEqual({});
});
