import { settings } from '@/core/config/settings';
import { isValidIP } from '@/core/format/inputValidators';
import { getIpAddress } from '@/platform/network';

/** Whether the phone is in a datalogger's own Wi-Fi, which gives it one of these addresses. */
export async function isAtAccessPoint(): Promise<boolean> {
  const { ACCESS_POINT_PREFIX: prefix } = settings;
  const address = (await getIpAddress().catch(() => null)) ?? '';
  return !!prefix && address.startsWith(prefix) && isValidIP(address);
}
