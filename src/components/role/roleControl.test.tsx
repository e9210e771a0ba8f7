import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { updatePermissions } from '@/core/store/slices/userSlice';
import { store } from '@/core/store/store';
import type { UserPermissions } from '@/core/store/types';
import { Toast } from '@/core/toast/Toast';
import { HeaderButton } from '../header/HeaderButton';
import { ButtonWithRoleControl } from './ButtonWithRoleControl';
import { permissionsAction } from './permissionsAction';
import { TouchWithRoleControl } from './TouchWithRoleControl';

const action = permissionsAction.device_setting;
const permit = (permissions: UserPermissions) => act(() => store.dispatch(updatePermissions(permissions)));

function show(props: { action?: typeof action; noDisable?: boolean }) {
  const onPress = jest.fn();
  render(
    <Provider store={store}>
      <ButtonWithRoleControl {...props} title="Button" onPress={onPress} />
      <TouchWithRoleControl {...props} aria-label="Touch" onPress={onPress}>
        <Text>Touch</Text>
      </TouchWithRoleControl>
      <HeaderButton {...props} label="Header" onPress={onPress} />
      <Toast />
    </Provider>,
  );
  return onPress;
}

const presses = (name: string, onPress: jest.Mock) => {
  onPress.mockClear();
  const control = screen.queryByRole('button', { name });
  if (!control) return 'hidden';
  fireEvent.press(control);
  return onPress.mock.calls.length ? 'acts' : 'refuses';
};

const outcomes = (onPress: jest.Mock) => ['Button', 'Touch', 'Header'].map((name) => presses(name, onPress));

describe('role-controlled widgets', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it.each([
    { permissions: {}, result: 'acts' },
    { permissions: { readOnly: [action] }, result: 'refuses' },
    { permissions: { readOnly: [action] }, noDisable: true, result: 'acts' },
    { permissions: { deny: [action], readOnly: [action] }, noDisable: true, result: 'hidden' },
    { permissions: { deny: ['device_settings', 'Device_setting'], readOnly: [] }, result: 'acts' },
  ])('$permissions, noDisable $noDisable: $result', ({ permissions, noDisable, result }) => {
    permit(permissions);
    const onPress = show({ action, noDisable });
    expect(outcomes(onPress)).toEqual([result, result, result]);
  });

  it('never refuses a control without an action', () => {
    permit({ deny: Object.keys(permissionsAction), readOnly: Object.keys(permissionsAction) });
    const onPress = show({});
    expect(outcomes(onPress)).toEqual(['acts', 'acts', 'acts']);
  });

  it('follows new lists at once and tells why a press does nothing', () => {
    permit({ deny: [action] });
    const onPress = show({ action });
    expect(presses('Touch', onPress)).toBe('hidden');
    permit({ readOnly: [action] });
    expect(screen.getByRole('button', { name: 'Button' })).toBeDisabled();
    expect(presses('Touch', onPress)).toBe('refuses');
    expect(screen.getByText(i18nFormat('permission.disable'))).toBeTruthy();
  });
});
