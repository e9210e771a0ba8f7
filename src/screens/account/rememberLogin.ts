import {
  getRememberedAccounts,
  type RememberedAccount,
  setRememberedAccounts,
} from '@/core/session/rememberedAccounts';
import { StorageUtils, userAccount, userPwd, userRemember } from '@/core/session/sessionGlobals';
import * as secureStorage from '@/platform/secureStorage';

/** Puts a login at the head of its site's list. Without `isRemember` the password is kept nowhere. */
export async function rememberLogin(siteCode: string, login: RememberedAccount): Promise<void> {
  const { account, isRemember } = login;
  const pwd = isRemember ? login.pwd : '';
  const others = (await getRememberedAccounts(siteCode)).filter((other) => other.account !== account);
  await Promise.all([
    setRememberedAccounts(siteCode, [{ account, pwd, isRemember }, ...others]),
    StorageUtils.add(userAccount, account),
    StorageUtils.add(userRemember, String(isRemember)),
    pwd ? secureStorage.set(userPwd, pwd) : secureStorage.remove(userPwd),
  ]);
}

/**
 * After a change of an account's password: whoever kept the old one keeps the new one, in whatever letter case the
 * account was typed.
 */
export async function renewRememberedPassword(siteCode: string, account: string, pwd: string): Promise<void> {
  const isMeant = (other: string | null) => other?.toLowerCase() === account.toLowerCase();
  const logins = await getRememberedAccounts(siteCode);
  if (!logins.some((login) => isMeant(login.account) && login.isRemember)) return;
  await setRememberedAccounts(
    siteCode,
    logins.map((login) => (isMeant(login.account) && login.isRemember ? { ...login, pwd } : login)),
  );
  if (isMeant(await StorageUtils.get(userAccount))) await secureStorage.set(userPwd, pwd);
}
