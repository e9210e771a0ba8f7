import { act, renderHook } from '@testing-library/react-native';
import { saveDynamicElecPriceUserSetting } from '@/api/deviceOpsApi';
import { navigate } from '@/core/navigation/rootNavigation';
import { endSession } from '@/core/session/endSession';
import { showToast } from '@/core/toast/Toast';
import { followPlan } from '@/device/link/cloudRelay';
import { priceFormOf } from './priceMarket';
import type { useGridLimits } from './useGridLimits';
import { useSavePrices } from './useSavePrices';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
  useRoute: () => ({ params: { sn: 'one' } }),
}));
jest.mock('@/api/deviceOpsApi', () => ({ saveDynamicElecPriceUserSetting: jest.fn(async () => true) }));
jest.mock('@/core/navigation/rootNavigation', () => ({ navigate: jest.fn(), openSession: jest.fn() }));
jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('@/device/link/cloudRelay', () => ({ followPlan: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

async function save(zone = 'NO2', commands: object[] = []) {
  const setting = { using: true, source: 'ENTSOE', biddingZone: 'NO1' };
  const page = { commands: () => commands };
  const limits = { page, record: {}, write: async () => [] } as unknown as ReturnType<typeof useGridLimits>;
  const form = { ...priceFormOf(setting), timeZone: { text: zone, value: zone } };
  const { result } = renderHook(() => useSavePrices(setting, form, limits));

  await act(async () => void result.current.save());
  return result;
}

test('it waits for the plan no longer than the user is logged in', async () => {
  jest
    .mocked(followPlan)
    .mockImplementation((_sn, signal) => new Promise((_, reject) => signal?.addEventListener('abort', reject)));
  const result = await save();
  expect(result.current.state).toBe('following');
  await act(async () => endSession());
  expect(result.current.state).toBe('idle');
  expect(showToast).not.toHaveBeenCalled();
});

test('the outcome, which may take minutes, names its inverter', async () => {
  jest.mocked(followPlan).mockResolvedValue('FAILED');
  await save();
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ title: 'one\nOperation failed' }));
});

test('prices that the cloud refuses are not told as saved, and their page stays', async () => {
  jest.mocked(saveDynamicElecPriceUserSetting).mockRejectedValueOnce(new Error('refused'));
  await save('NO1');
  for (const claim of [showToast, navigate]) expect(claim).not.toHaveBeenCalled();
  await save('NO1');
  for (const claim of [showToast, navigate]) expect(claim).toHaveBeenCalledTimes(1);
});

test('of prices that are refused after new limits, the user hears that those are set', async () => {
  jest.mocked(saveDynamicElecPriceUserSetting).mockRejectedValueOnce(new Error('Too high'));
  await save('NO1', [{}]);
  const title = 'one\nToo high\nThe power limits are already set in the inverter.';
  expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ title, type: 'error' }));
});
