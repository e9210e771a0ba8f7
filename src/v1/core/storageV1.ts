import { StorageUtils } from '@/core/session/StorageUtils';
import { textStorage } from '@/core/session/textStorage';

/** How the legacy interface keeps a value; the current one keeps plain values under keys of the same storage. */
interface StoredRecord {
  rawData: unknown;
  /** In milliseconds since 1970. */
  expires?: number;
}

/** Stores a value, for `lifetime` milliseconds when given. Never rejects: a failure gives null. */
export async function setStorage({ key, data }: { key: string; data: unknown }, lifetime?: number) {
  const record: StoredRecord = { rawData: data, expires: lifetime === undefined ? undefined : Date.now() + lifetime };
  return StorageUtils.add(key, record).catch(() => null);
}

/** The stored value; nothing for what the current interface keeps under the key, "ExpiredError" after its lifetime. */
// biome-ignore lint/suspicious/noExplicitAny: each key has a form of its own
export async function getStorage<T = any>(key: string): Promise<T | null | undefined> {
  try {
    const record = await StorageUtils.get<StoredRecord>(key);
    if (!record) return null;
    return (record.expires !== undefined && record.expires < Date.now() ? 'ExpiredError' : record.rawData) as T;
  } catch {
    return null;
  }
}

export const removeStorage = (key: string) => StorageUtils.remove(key).catch(() => null);

/** Ends the stored session, but not one that another tab of the browser has begun since. */
export const removeToken = () => textStorage.removeLogin(['token']).catch(() => null);
