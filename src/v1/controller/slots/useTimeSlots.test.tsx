import { act, renderHook, waitFor } from '@testing-library/react-native';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { showToast } from '@/core/toast/Toast';
import type { TextKey } from '@/i18n/dictionary';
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
jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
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

test.each<[string, number, true | undefined, TextKey]>([
  ['a changed one of three', 3, true, 'threeMax'],
  ['a new one beside two', 2, true, 'threeMax'],
  ['a new one beside two, where changes may be left behind,', 2, undefined, 'saveTimeGroupRemind'],
])('while %s is unsaved, no other is added', async (_, count, isStrict, reason) => {
  const slots = [1, 2, 3].map((id) => ({ id, enable: id <= count, from: `0${id}:00`, to: `0${id}:30` }));
  jest.mocked(getSettingConfigData).mockResolvedValue({ LoadManagerTimeArray: slots });
  const fresh = { from: '10:00', to: '10:30' };
  const { result } = renderHook(() => useTimeSlots(road, { ...layout, fresh, isStrict }));
  await waitFor(() => expect(result.current.value).toHaveLength(count));
  if (count < 3) act(() => result.current.add());
  else {
    act(() => result.current.toggle(result.current.value![0]));
    act(() => result.current.fields.rowOf('to')?.change('01:45'));
  }
  act(() => result.current.add());
  expect(result.current.value).toHaveLength(3);
  expect(showToast).toHaveBeenLastCalledWith(expect.objectContaining({ title: i18nFormat(reason) }));
});
