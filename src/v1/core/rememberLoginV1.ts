import { SiteValue } from '@/api/apiConstants';
import { forgetLegacyLogin, keepLegacyLogin } from '@/core/session/legacyLogin';
import { base64Decode, base64Encode } from '@/core/session/passwordCodec';
import {
  getRememberedAccounts,
  type RememberedAccount,
  setRememberedAccounts,
} from '@/core/session/rememberedAccounts';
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

/** Drops logins from the lists of the current interface, which takes over what is remembered here for each of its sites. */
async function dropLogins(isMeant: (login: RememberedAccount) => boolean | undefined): Promise<void> {
  for (const { code } of [SiteValue.CN, SiteValue.EU]) {
    const logins = await getRememberedAccounts(code);
    const others = logins.filter((login) => !isMeant(login));
    if (others.length < logins.length) await setRememberedAccounts(code, others);
  }
}

/** Nothing is remembered any more, but for what the user had the current interface remember. */
export async function rememberNothingV1(): Promise<void> {
  await keepLegacyLogin();
  await dropLogins(({ isTakenOver }) => isTakenOver);
}

/** Lists the account among the earlier ones and, when wished, keeps its login for the next time. */
export async function rememberLoginV1(login: { account: string; pwd: string }, isRemember: boolean): Promise<void> {
  await (isRemember ? keepLegacyLogin(login) : rememberNothingV1()).catch(() =>
    log.warn('The remembered login could not be changed.'),
  );
  const known = await earlierAccounts();
  if (known.includes(login.account)) return;
  await keepAccounts([login.account, ...known].slice(0, MOST_ACCOUNTS));
}

/** For a login that no longer holds. */
export async function forgetLoginV1(account: string): Promise<void> {
  const isMeant = (other: string | null) => other?.toLowerCase() === account.toLowerCase();
  await forgetLegacyLogin(account);
  await dropLogins((login) => isMeant(login.account));
  if (isMeant(await StorageUtils.get(userAccount))) {
    await Promise.all([StorageUtils.remove(userAccount), secureStorage.remove(userPwd)]);
  }
}

/** For an account that is no more. */
export async function forgetAccountV1(account: string): Promise<void> {
  await keepAccounts((await earlierAccounts()).filter((other) => other !== account));
}
