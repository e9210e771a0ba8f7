import { usePreventRemove } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { useLeaveGuard } from './useLeaveGuard';

const mockDispatch = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ dispatch: mockDispatch }),
  usePreventRemove: jest.fn(),
}));

test.each([
  ['the way back', 'GO_BACK', false, false],
  ['the way back, agreed to', 'GO_BACK', true, true],
  ['the way to the login page', 'RESET', false, true],
])('%s', async (_, type, mayLeave, passes) => {
  mockDispatch.mockClear();
  renderHook(() => useLeaveGuard(true, async () => mayLeave));
  const [, leave] = jest.mocked(usePreventRemove).mock.lastCall!;
  await act(async () => leave({ data: { action: { type } } }));
  expect(mockDispatch.mock.calls).toEqual(passes ? [[{ type }]] : []);
});
