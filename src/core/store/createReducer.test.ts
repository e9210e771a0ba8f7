import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { createReducer } from './createReducer';

const first = createReducer({ pageIdentify: 'first', initialState: { isLoading: false, settingMap: {} as object } });
const second = createReducer({
  pageIdentify: 'second',
  initialState: { isLoading: false },
  extraReducers: {
    'other/done': () => ({ isLoading: true }),
  },
});

test('each field has a setter, and a merge changes its own slice alone', () => {
  const store = configureStore({ reducer: combineReducers({ first: first.reducer, second: second.reducer }) });
  expect(Object.keys(first.simpleActions)).toEqual(['setIsLoading', 'setSettingMap']);

  store.dispatch(first.caseReducer.updateState({ isLoading: true, added: 1 }));
  expect(store.getState()).toEqual({
    first: { isLoading: true, settingMap: {}, added: 1 },
    second: { isLoading: false },
  });

  store.dispatch(first.simpleActions.setIsLoading(false));
  store.dispatch({ type: 'other/done' });
  expect([store.getState().first.isLoading, store.getState().second.isLoading]).toEqual([false, true]);

  const { first: before } = store.getState();
  store.dispatch(first.simpleActions.setIsLoading(false));
  expect(store.getState().first).toBe(before);
});
