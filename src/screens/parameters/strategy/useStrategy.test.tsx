import { act, renderHook } from '@testing-library/react-native';
import { strategiesFor } from './strategies';
import { useStrategy } from './useStrategy';

const mockRead = jest.fn();
const mockSend = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/api/stationApi', () => ({ GetDynamicChargeSetting: async () => ({}), SetDynamicFlag: async () => {} }));
jest.mock('@/device/cloudSettings/cloudSource', () => ({ cloudSource: () => ({ key: 'device', read: mockRead }) }));
jest.mock('@/components/settings/useCommandSheet', () => ({ useCommandSheet: () => ({ send: mockSend }) }));

test.each([
  ['taken', []],
  ['refused', ['workMode']],
])('a strategy that is chosen while the inverter tells what it has %s stays chosen', async (_, failed) => {
  mockRead.mockResolvedValue({ values: { workMode: 257 } });
  mockSend.mockResolvedValue(failed);
  const { result } = renderHook(() => useStrategy('A'));
  await act(async () => {});
  const timeOfUse = strategiesFor(257, false).strategies.find(({ key }) => key === 'timeOfUse')!;
  await act(async () => result.current.choose('timeOfUse'));

  let answer = (_reading: object) => {};
  mockRead.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await act(async () => void result.current.apply(timeOfUse));
  expect(result.current.chosen).toBe(failed.length ? 'selfConsumption' : 'timeOfUse');
  await act(async () => result.current.choose('intelligent'));
  await act(async () => answer({ values: { workMode: 1024 } }));
  expect([result.current.chosen, result.current.fetched.value?.current]).toEqual(['intelligent', 'timeOfUse']);
});
