import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { openForResult } from '@/core/navigation/answers';
import { currentRouteName, navigate, navigationRef } from '@/core/navigation/rootNavigation';
import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { getSystemSetting, updateSystemSetting } from '../api/systemApiV1';
import { useOrgChoice } from './ownRecords';

jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('../api/systemApiV1', () => ({ getSystemSetting: jest.fn(), updateSystemSetting: jest.fn() }));

const Stack = createStackNavigator();
const zones = '/pages/settings/timeZoneSetting';
const choice = { timeZoneId: 2, timeZoneName: 'UTC+01:00' };
let give: ReturnType<typeof useOrgChoice>[1];

function Zones() {
  [, give] = useOrgChoice('Saved');
  return null;
}

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(caseReducer.updateState({ userInfo: { id: 1, orgId: 88 }, orgInfo: {} }));
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="settings">{() => null}</Stack.Screen>
        <Stack.Screen name={zones} component={Zones} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a choice goes to the page that asked for it, and nowhere else', async () => {
  let chosen: Promise<unknown> = Promise.resolve();
  act(() => {
    chosen = openForResult(zones);
  });
  await act(() => give(choice));
  expect(await chosen).toEqual(choice);
  expect(updateSystemSetting).not.toHaveBeenCalled();
  expect(currentRouteName()).toBe('settings');
});

test('as a setting it is saved before the page closes; a refusal leaves the page open for another try', async () => {
  act(() => navigate(zones, { isSetting: true }));
  jest.mocked(updateSystemSetting).mockRejectedValueOnce(new Error('Busy'));
  await act(() => give(choice));
  expect(currentRouteName()).toBe(zones);
  expect(showToast).not.toHaveBeenCalled();

  jest.mocked(getSystemSetting).mockResolvedValue({ id: 88, ...choice });
  await act(() => give(choice));
  expect(updateSystemSetting).toHaveBeenLastCalledWith({ id: 88, ...choice });
  expect(showToast).toHaveBeenCalledWith({ title: 'Saved', type: 'success' });
  expect(currentRouteName()).toBe('settings');
  await waitFor(() => expect(store.getState().commonV1.orgInfo).toMatchObject(choice));
});
