import * as secureStorage from '@/platform/secureStorage';
import { base64Decode, base64Encode } from './passwordCodec';
import { StorageUtils } from './StorageUtils';

const KEY = 'rememberAccount';
const passwordKey = (account: string) => `password.legacy.${account}`;

interface LegacyRecord {
  /** In Base64. */
  rawData?: { username?: string; password?: string } | null;
}

/** The login that the legacy interface remembers. */
export async function getLegacyLogin(): Promise<{ account: string; pwd: string } | undefined> {
  const record = await StorageUtils.get<LegacyRecord>(KEY);
  const { username, password } = record?.rawData ?? {};
  if (!username && !password) return undefined;
  const account = base64Decode(username ?? '');
  if (password) {
    // Older versions kept it in the record itself, where it can be read.
    await secureStorage.set(passwordKey(account), base64Decode(password));
    await StorageUtils.add(KEY, { ...record, rawData: { username } });
  }
  return { account, pwd: (await secureStorage.get(passwordKey(account))) ?? '' };
}

/** A damaged record names nobody, and gives way to the next one. */
const unreadable = () => undefined;

/** Remembers a login in place of the one before, or none. */
export async function keepLegacyLogin(login?: { account: string; pwd: string }): Promise<void> {
  const before = await getLegacyLogin().catch(unreadable);
  if (before) await secureStorage.remove(passwordKey(before.account));
  if (login) await secureStorage.set(passwordKey(login.account), login.pwd);
  await StorageUtils.add(KEY, { rawData: login ? { username: base64Encode(login.account) } : null });
}

/** For an account that is no more: the next start would take it over again. */
export async function forgetLegacyLogin(account: string): Promise<void> {
  const login = await getLegacyLogin().catch(unreadable);
  if (login?.account.toLowerCase() !== account.toLowerCase()) return;
  await Promise.all([StorageUtils.remove(KEY), secureStorage.remove(passwordKey(login.account))]);
}
