import { AppState, type AppStateStatus } from 'react-native';
import { onReturn } from './appState';

test('whoever comes back has left the app; a glance at the notifications is none', () => {
  const nobody = (_: AppStateStatus) => {};
  let tell = nobody;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tell = listener;
    return {
      remove() {
        tell = nobody;
      },
    } as never;
  });
  const returned = jest.fn();
  const stop = onReturn(returned);
  for (const state of ['inactive', 'active'] as const) tell(state);
  expect(returned).not.toHaveBeenCalled();
  for (const state of ['inactive', 'background', 'active'] as const) tell(state);
  expect(returned).toHaveBeenCalledTimes(1);
  stop();
  for (const state of ['background', 'active'] as const) tell(state);
  expect(returned).toHaveBeenCalledTimes(1);
});
