import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { onReturn } from '@/platform/appState';
import { isLocationOn } from '@/platform/location';
import { ask, check } from '@/platform/permissions';
import { getCurrentNetwork, getNetworks, isEnabled } from '@/platform/wifi';
import { useNearbyNetworks } from './useNearbyNetworks';

jest.mock('@/platform/appState', () => ({ onReturn: jest.fn(() => () => undefined) }));
jest.mock('@/platform/location', () => ({ isLocationOn: jest.fn() }));
jest.mock('@/platform/permissions', () => ({ ask: jest.fn(), check: jest.fn() }));
jest.mock('@/platform/wifi', () => ({ getCurrentNetwork: jest.fn(), getNetworks: jest.fn(), isEnabled: jest.fn() }));

const Stack = createStackNavigator();
let nearby: ReturnType<typeof useNearbyNetworks>;

function Page() {
  nearby = useNearbyNetworks();
  return null;
}

const comeBack = () => act(async () => void jest.mocked(onReturn).mock.lastCall?.[0]());

const joinsNothing = { names: [], isJoined: false };

test('whoever refuses is asked once and told what is missing; a phone that has joined a datalogger is found when it comes back', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(check).mockResolvedValue('denied');
  let refuse = () => {};
  jest.mocked(ask).mockImplementation(() => new Promise((resolve) => (refuse = () => resolve('denied'))));
  jest.mocked(isLocationOn).mockResolvedValue(false);
  jest.mocked(isEnabled).mockResolvedValue(true);
  jest.mocked(getCurrentNetwork).mockResolvedValue('Home');
  const heard = ['Home', 'WiFi-AP 12', 'Home', ''].map((ssid) => ({ ssid, dBm: -60 }));
  jest.mocked(getNetworks).mockResolvedValue(heard);
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="wifi" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  // The question covers the app: the user comes back from it before the phone tells the answer.
  await comeBack();
  await act(async () => refuse());
  await comeBack();
  expect(ask).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(nearby).toMatchObject({ ...joinsNothing, lack: 'permission' }));

  jest.mocked(check).mockResolvedValue('granted');
  await comeBack();
  await waitFor(() => expect(nearby).toMatchObject({ ...joinsNothing, lack: 'location' }));

  // The approximate location alone.
  jest.mocked(check).mockResolvedValue('limited');
  await comeBack();
  await waitFor(() => expect(nearby).toMatchObject({ ...joinsNothing, lack: 'permission' }));

  jest.mocked(check).mockResolvedValue('granted');
  jest.mocked(isLocationOn).mockResolvedValue(true);
  await comeBack();
  await waitFor(() =>
    expect(nearby).toMatchObject({ names: ['Home', 'WiFi-AP 12'], isJoined: false, lack: undefined }),
  );

  // A list that can't be had leaves the last one.
  jest.mocked(getNetworks).mockRejectedValue(new Error('Too often'));
  jest.mocked(getCurrentNetwork).mockResolvedValue('WiFi-AP 12');
  await comeBack();
  await waitFor(() => expect(nearby).toMatchObject({ names: ['Home', 'WiFi-AP 12'], isJoined: true }));
});
