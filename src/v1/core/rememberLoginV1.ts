import { keepLegacyLogin } from '@/core/session/legacyLogin';
import { base64Decode, base64Encode } from '@/core/session/passwordCodec';
import { createLog } from '@/platform/log';
import { getStorage, setStorage } from './storageV1';

const log = createLog('rememberLoginV1');

const KEY = 'userList';
const MOST_ACCOUNTS = 10;

/** Who has logged in on this phone, the newest first. */
export async function earlierAccounts(): Promise<string[]> {
  try {
    return ((await getStorage<string[]>(KEY)) ?? []).map(base64Decode);
  } catch {
    return [];
  }
}

/** Lists the account among the earlier ones and, when wished, keeps its login for the next time. */
export async function rememberLoginV1(login: { account: string; pwd: string }, isRemember: boolean): Promise<void> {
  await keepLegacyLogin(isRemember ? login : undefined).catch(() => log.warn('The login could not be kept.'));
  const known = await earlierAccounts();
  if (known.includes(login.account)) return;
  const accounts = [login.account, ...known].slice(0, MOST_ACCOUNTS);
  await setStorage({ key: KEY, data: accounts.map(base64Encode) });
}
