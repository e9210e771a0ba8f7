import { base64Encode } from '@/core/session/passwordCodec';
import { createLog } from '@/platform/log';
import { getStorage, setStorage } from '@/v1/core/storageV1';

const log = createLog('accountCancel');
const KEY = 'userList';

/** Takes an address out of those that the login page offers. */
export async function forgetRecentAccount(email: string): Promise<void> {
  try {
    const addresses = await getStorage<string[]>(KEY);
    const forgotten = base64Encode(email);
    if (!addresses?.includes(forgotten)) return;
    await setStorage({ key: KEY, data: addresses.filter((address) => address !== forgotten) });
  } catch (error) {
    log.warn(`The recent accounts could not be changed: ${error}`);
  }
}
