import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getOwnerStationDetail } from '@/api/ownerStationApi';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { useMayChange } from './useMayChange';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/api/ownerStationApi', () => ({ getOwnerStationDetail: jest.fn() }));

test.each([
  ['OWNER', false, true],
  ['OWNER', true, false],
  ['ORDINARY', true, true],
  ['VISITOR', false, false],
  ['DEMO', false, false],
] as const)(
  '%s at a station that is shared (%s) may change it: %s, and an owner not before the cloud has told',
  async (roleType, isShared, mayChange) => {
    jest.mocked(getOwnerStationDetail).mockResolvedValue({ isShared } as never);
    store.dispatch(
      simpleActions.setAppUserInfo({ roleType, userType: roleType === 'OWNER' ? 'OWNER' : 'PLANT' } as never),
    );
    const { result } = renderHook(() => useMayChange('S1'), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
    expect(result.current).toBe(roleType === 'ORDINARY');
    await act(async () => {});
    expect(result.current).toBe(mayChange);
  },
);
