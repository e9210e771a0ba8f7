import { settings } from '@/core/config/settings';

export type DirectLogin = {
  loginType: 'OWNER' | 'DISTRIBUTOR';
  password: string;
};

/**
 * Whether a user may go on. Owners need no password. That of installers is the device's own, or over Bluetooth the code
 * that all devices share.
 */
export function mayEnter({ loginType, password }: DirectLogin, isBluetooth: boolean, devicePassword: unknown): boolean {
  if (loginType === 'OWNER') return true;
  const expected = isBluetooth ? settings.BLUETOOTH_INSTALLER_CODE : String(devicePassword ?? '').replaceAll('\0', '');
  return expected !== '' && password === expected;
}
