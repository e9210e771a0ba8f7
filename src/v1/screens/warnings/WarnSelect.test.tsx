import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { editWarnSetting, getWarnSetting } from '@/v1/api/warning';
import WarnSelect from './WarnSelect';

jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/v1/api/warning', () => ({ getWarnSetting: jest.fn(), editWarnSetting: jest.fn(async () => null) }));

test('the next change builds on what was saved, also while that is still being read again', async () => {
  const before = { userId: 1, enableSubscribeWarn: false, pushTo: '2', warnLevel: '1' };
  jest.mocked(getWarnSetting).mockResolvedValueOnce(before);
  render(
    <Provider store={store}>
      <WarnSelect />
    </Provider>,
  );
  await act(async () => {});
  const answers: ((record: object) => void)[] = [];
  jest.mocked(getWarnSetting).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const press = async () => {
    fireEvent.press(screen.getByRole('switch'));
    await act(async () => {});
  };
  await press();
  expect(screen.getByRole('switch')).toBeChecked();
  await press();
  expect(screen.getByRole('switch')).not.toBeChecked();
  await act(async () => answers[0]({ ...before, enableSubscribeWarn: true }));
  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(jest.mocked(editWarnSetting).mock.calls.map(([record]) => record.enableSubscribeWarn)).toEqual([true, false]);
});
