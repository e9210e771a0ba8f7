import { act, renderHook } from '@testing-library/react-native';
import { getOwnerStationDetail } from '@/api/ownerStationApi';
import { useIsGuest } from './useIsGuest';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/api/ownerStationApi', () => ({ getOwnerStationDetail: jest.fn() }));
jest.mock('@/core/store/store', () => ({ useStore: () => true }));

test.each([true, false])(
  'an owner may change nothing until the cloud has told whose station it is (shared: %p)',
  async (isShared) => {
    let answer = (_: object) => {};
    jest.mocked(getOwnerStationDetail).mockReturnValue(new Promise((resolve) => (answer = resolve)) as never);
    const { result } = renderHook(() => useIsGuest('1'));
    expect(result.current).toBe(true);
    await act(async () => answer({ isShared }));
    expect(result.current).toBe(isShared);
  },
);
