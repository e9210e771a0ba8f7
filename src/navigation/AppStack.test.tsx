import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { answerOpener, openForResult, returnTo, useAnswer, useResult } from '@/core/navigation/answers';
import type { RouteName } from '@/core/navigation/RouteParams';
import { returningRouter } from '@/core/navigation/returningRouter';
import { currentRouteName, navigate, navigationRef, resetTo } from '@/core/navigation/rootNavigation';
import { useLeaveGuard } from '@/core/navigation/useLeaveGuard';
import { findNode, ScreenNodes } from './routes/routeTable';

const Stack = createStackNavigator();
const taken: unknown[] = [];
let give: (result: string) => void;
const mayLeave = jest.fn(async () => false);

function Page() {
  useAnswer('choice', (answer) => taken.push(answer));
  give = useResult<string>();
  useLeaveGuard(useRoute().name === 'form', mayLeave);
  return <Text>{useRoute().name}</Text>;
}

const tabs = '/pages/station/deviceDetails';

const names = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
const go = (name: string, params?: object) => act(() => navigate(name as RouteName, params));

beforeEach(() => {
  taken.length = 0;
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <Stack.Navigator screenOptions={{ animation: 'none' }} UNSTABLE_router={returningRouter as never}>
        {['list', 'detail', 'picker', 'form', 'login'].map((name) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
        <Stack.Screen name={tabs} component={Page} getId={findNode(tabs)?.getId} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('going to an open page returns to it, with its params when none are given', () => {
  go('list', { station: 1 });
  go('detail');
  go('list');
  expect(names()).toEqual(['list']);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ station: 1 });
});

test('an answer is laid over the params of the open page to which it is taken', () => {
  go('list', { station: 1 });
  go('detail');
  act(() => returnTo(''));
  expect(names()).toEqual(['list', 'detail']);
  act(() => returnTo('list', { isRefresh: true }));
  expect([names(), navigationRef.getCurrentRoute()?.params]).toEqual([['list'], { station: 1, isRefresh: true }]);
});

test('another device opens in tabs of its own, the same one in those that are open', () => {
  const open = (deviceSn: string) => go(tabs, { deviceInfo: { id: 1, deviceSn } });
  open('A');
  open('B');
  expect(names()).toEqual(['list', tabs, tabs]);
  open('A');
  expect(names()).toEqual(['list', tabs]);
});

test('an answer reaches the page below and is taken once', () => {
  go('picker');
  act(() => answerOpener({ choice: 'blue' }));
  go('detail');
  act(() => navigationRef.goBack());
  expect([taken, names()]).toEqual([['blue'], ['list']]);
});

test('a page opened for a result gives it, or nothing when it is closed without', async () => {
  let result: Promise<string | undefined>;
  const ask = () =>
    act(() => {
      result = openForResult<string>('login');
    });
  ask();
  act(() => give('done'));
  await expect(result!).resolves.toBe('done');

  ask();
  act(() => resetTo('list'));
  await expect(result!).resolves.toBeUndefined();
  expect(currentRouteName()).toBe('list');
});

test('a page may hold those who go back, but not a reset to the login', async () => {
  go('form');
  act(() => navigationRef.goBack());
  expect([mayLeave.mock.calls.length, names()]).toEqual([1, ['list', 'form']]);
  act(() => resetTo('login'));
  expect([mayLeave.mock.calls.length, names()]).toEqual([1, ['login']]);
});

test('the table holds every route once', () => {
  const routes = ScreenNodes.map(({ name }) => name);
  expect(routes.filter((name, index) => routes.indexOf(name) !== index)).toEqual([]);
  expect([routes[0], routes.at(-1)]).toEqual(['distributor', '/pages/tabbar-owner']);
});
