import { SiteValue } from '@/api/apiConstants';
import { forgetLegacyLogin, keepLegacyLogin } from '@/core/session/legacyLogin';
import { base64Decode, base64Encode } from '@/core/session/passwordCodec';
import { getRememberedAccounts, setRememberedAccounts } from '@/core/session/rememberedAccounts';
import { StorageUtils, userAccount, userPwd } from '@/core/session/sessionGlobals';
import { createLog } from '@/platform/log';
import * as secureStorage from '@/platform/secureStorage';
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

const keepAccounts = (accounts: string[]) => setStorage({ key: KEY, data: accounts.map(base64Encode) });

/** Lists the account among the earlier ones and, when wished, keeps its login for the next time. */
export async function rememberLoginV1(login: { account: string; pwd: string }, isRemember: boolean): Promise<void> {
  await keepLegacyLogin(isRemember ? login : undefined).catch(() => log.warn('The login could not be kept.'));
  const known = await earlierAccounts();
  if (known.includes(login.account)) return;
  await keepAccounts([login.account, ...known].slice(0, MOST_ACCOUNTS));
}

/** For a login that no longer holds: the current interface takes it over at its start, for each of its sites. */
export async function forgetLoginV1(account: string): Promise<void> {
  const isMeant = (other: string | null) => other?.toLowerCase() === account.toLowerCase();
  await forgetLegacyLogin(account);
  for (const { code } of [SiteValue.CN, SiteValue.EU]) {
    const logins = await getRememberedAccounts(code);
    await setRememberedAccounts(
      code,
      logins.filter((login) => !isMeant(login.account)),
    );
  }
  if (isMeant(await StorageUtils.get(userAccount))) {
    await Promise.all([StorageUtils.remove(userAccount), secureStorage.remove(userPwd)]);
  }
}

/** For an account that is no more. */
export async function forgetAccountV1(account: string): Promise<void> {
  await keepAccounts((await earlierAccounts()).filter((other) => other !== account));
}
