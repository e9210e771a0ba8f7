import * as secureStorage from '@/platform/secureStorage';
import { StorageUtils } from './StorageUtils';

export interface RememberedAccount {
  account: string;
  pwd: string;
  isRemember: boolean;
  /** The legacy interface has remembered it, not this one: it goes with that login. */
  isTakenOver?: boolean;
}

const MOST_ACCOUNTS = 9;
const passwordKey = (siteCode: string, account: string) => `password.${siteCode}.${account}`;

/** What is damaged is left out, so that the next login is remembered all the same. */
async function storedAccounts(siteCode: string): Promise<RememberedAccount[]> {
  const stored = await StorageUtils.get<RememberedAccount[]>(siteCode);
  return Array.isArray(stored) ? stored.filter((entry) => typeof entry?.account === 'string') : [];
}

/** The earlier logins of a server site, newest first, with the passwords that the secure store holds for them. */
export async function getRememberedAccounts(siteCode: string): Promise<RememberedAccount[]> {
  return Promise.all(
    (await storedAccounts(siteCode)).map(async ({ account, pwd, isRemember, isTakenOver }) => ({
      account,
      // Lists written by older versions still hold the password themselves.
      pwd: (await secureStorage.get(passwordKey(siteCode, account))) ?? pwd ?? '',
      isRemember,
      ...(isTakenOver && { isTakenOver }),
    })),
  );
}

/** Stores the list: accounts in key-value storage, passwords in the secure store, first entry of an account wins. */
export async function setRememberedAccounts(siteCode: string, accounts: RememberedAccount[]): Promise<void> {
  const unique = accounts.filter(
    (entry, index) => accounts.findIndex((other) => other.account === entry.account) === index,
  );
  const kept = unique.slice(0, MOST_ACCOUNTS);
  const before = await storedAccounts(siteCode);
  const dropped = before.filter((old) => !kept.some(({ account }) => account === old.account));
  await Promise.all([
    ...dropped.map(({ account }) => secureStorage.remove(passwordKey(siteCode, account))),
    ...kept.map(async ({ account, pwd, isRemember }) => {
      if (pwd) await secureStorage.set(passwordKey(siteCode, account), pwd);
      // A remembered one that is missing could not be read just now.
      else if (!isRemember) await secureStorage.remove(passwordKey(siteCode, account));
    }),
  ]);
  await StorageUtils.add(
    siteCode,
    kept.map(({ pwd, ...entry }) => entry),
  );
}

/** Earlier versions kept passwords in the list itself, where they can be read. A browser has no other place that lasts. */
export async function hideReadablePasswords(siteCode: string): Promise<void> {
  if (!secureStorage.survivesRestart || !(await storedAccounts(siteCode)).some(({ pwd }) => pwd)) return;
  await setRememberedAccounts(siteCode, await getRememberedAccounts(siteCode));
}
