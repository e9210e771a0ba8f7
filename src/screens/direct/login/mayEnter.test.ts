import { settings } from '@/core/config/settings';
import { mayEnter } from './mayEnter';

const setCode = (code: string) => jest.replaceProperty(settings, 'BLUETOOTH_INSTALLER_CODE', code);

const installer = (password: string) => ({ loginType: 'DISTRIBUTOR' as const, password });
const owner = { loginType: 'OWNER' as const, password: '' };

test.each([
  [owner, false, 'desk1234', true],
  [owner, true, undefined, true],
  [installer('desk1234'), false, 'desk1234', true],
  [installer('abc'), false, 'abc\0\0\0\0\0', true],
  [installer('desk123'), false, 'desk1234', false],
  [installer('482913'), false, 'desk1234', false],
  [installer(''), false, '\0\0\0\0\0\0\0\0', false],
  [installer('null'), false, null, false],
  [installer('482913'), true, 'desk1234', true],
  [installer('desk1234'), true, 'desk1234', false],
])('%j, by Bluetooth: %s, password %j: %s', (login, isBluetooth, devicePassword, expected) => {
  setCode('482913');
  expect(mayEnter(login, isBluetooth, devicePassword)).toBe(expected);
});

test('without a code no installer enters by Bluetooth', () => {
  setCode('');
  expect(mayEnter(installer(''), true, 'desk1234')).toBe(false);
});
