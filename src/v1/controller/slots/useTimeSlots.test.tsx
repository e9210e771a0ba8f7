import { act, renderHook, waitFor } from '@testing-library/react-native';
import { getSettingConfigData } from '../../api/deviceSetting';
import { sendSettings } from '../sendSettings';
import type { SettingConfigItem } from '../types';
import type { SlotLayout } from './slotRules';
import { useTimeSlots } from './useTimeSlots';

const mockItem = (settingCode: string): SettingConfigItem => ({ settingCode, settingValueType: 'hhmm' });
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('../../api/deviceSetting');
jest.mock('../../kit/questions', () => ({ ask: async () => true }));
jest.mock('../sendSettings');
jest.mock('../useCatalogue', () => ({
  useCatalogue: () => ({ state: 'value', value: { settingMap: { from: mockItem('from'), to: mockItem('to') } } }),
}));
jest.mock('../useNotices');

const layout: SlotLayout = {
  list: 'LoadManagerTimeArray',
  start: 'from',
  end: 'to',
  codes: () => ['from', 'to'],
  most: 3,
  tooMany: 'threeMax',
  shortest: 30,
  fresh: {},
  flags: {},
};
const road = { deviceInfo: { id: 'a', deviceSn: 'A' }, isOnline: true };

test.each([
  ['the same period', '08:00', '11:00'],
  ["somebody else's", '02:00', undefined],
])('after a refused deletion %s stands there', async (_, from, typed) => {
  const holds = (start: string) =>
    jest
      .mocked(getSettingConfigData)
      .mockResolvedValue({ LoadManagerTimeArray: [{ id: 1, enable: true, from: start, to: '10:00' }] });
  holds('08:00');
  const { result } = renderHook(() => useTimeSlots(road, layout));
  await waitFor(() => expect(result.current.value).toHaveLength(1));
  act(() => result.current.toggle(result.current.value![0]));
  act(() => result.current.fields.rowOf('to')?.change('11:00'));
  jest.mocked(sendSettings).mockImplementation(async () => {
    holds(from);
    return { isAllSuccess: false, failedKeyList: ['TimeGroupEnableSwitch'] };
  });
  await act(() => result.current.remove());
  await waitFor(() => expect(result.current.value).toMatchObject([{ from }]));
  expect(result.current.fields.rowOf('to')?.value).toBe(typed);
  act(() => result.current.toggle(result.current.value![0]));
  expect(result.current.fields.changes).toEqual([]);
});
