import * as keyValueStorage from '@/platform/keyValueStorage';
import * as secureStorage from '@/platform/secureStorage';

/** Kept in the phone's secure store. A browser has none that lasts, and its session is to outlive a reload. */
const secretKeys = new Set(secureStorage.survivesRestart ? ['token'] : []);

/** Who the token's user is and what he may do. */
const loginKeys = new Set(['userDetail', 'permission']);

/** What was written since the start, and secrets that were read. */
const written = new Map<string, string | null>();
let lastOperation: Promise<unknown> = Promise.resolve();

function inOrder<T>(operation: () => Promise<T>): Promise<T> {
  const result = lastOperation.then(operation, operation);
  lastOperation = result.catch(() => {});
  return result;
}

/**
 * Remembers what is written, so that a read right after it sees the new value without waiting. What a full phone cannot
 * store holds until the program ends.
 */
function write(key: string, text: string | null, operation: () => Promise<void>): Promise<void> {
  written.set(key, text);
  return inOrder(operation);
}

/** Older versions kept secrets beside everything else, where they can be read. */
async function readSecret(key: string): Promise<string | null> {
  const text = await secureStorage.get(key);
  if (text !== null) return text;
  const older = await keyValueStorage.getItem(key).catch(() => null);
  if (older !== null) {
    const moving = secureStorage.set(key, older).then(() => keyValueStorage.removeItem(key));
    await moving.catch(() => {});
  }
  return older;
}

/** What an older version has left of the secret goes first: the next start would find it. */
async function changeSecret(key: string, change: () => Promise<void>): Promise<void> {
  await keyValueStorage.removeItem(key).catch(() => {});
  await change();
}

const erase = (key: string) =>
  secretKeys.has(key) ? changeSecret(key, () => secureStorage.remove(key)) : keyValueStorage.removeItem(key);

/** Whether another tab of the browser has logged out, or somebody else in, since this token was written or read. */
async function isReplaced(token: string | null | undefined): Promise<boolean> {
  return !!token && !secretKeys.has('token') && (await keyValueStorage.getItem('token')) !== token;
}

/** The texts that survive a restart, for both interfaces; operations take effect in the order in which they are issued. */
export const textStorage = {
  async get(key: string): Promise<string | null> {
    const known = written.get(key);
    if (known !== undefined) return known;
    return inOrder(async () => {
      if (key !== 'token') return keyValueStorage.getItem(key);
      // The secure store is slow, and every request asks for the token. In a browser another tab may log somebody else in.
      const text = secretKeys.has(key) ? await readSecret(key) : await keyValueStorage.getItem(key);
      if (!written.has(key)) written.set(key, text);
      return text;
    });
  },

  set(key: string, text: string): Promise<void> {
    const token = written.get('token');
    return write(key, text, async () => {
      if (loginKeys.has(key) && (await isReplaced(token))) return;
      await (secretKeys.has(key)
        ? changeSecret(key, () => secureStorage.set(key, text))
        : keyValueStorage.setItem(key, text));
    });
  },

  remove(key: string): Promise<void> {
    return write(key, null, () => erase(key));
  },

  /** Removes what belongs to a login, but not that of somebody whom another tab of the browser has logged in since. */
  async removeLogin(keys: readonly string[]): Promise<void> {
    const token = written.get('token');
    // Whoever has only logged out there may have left something of this login.
    const isOthers = inOrder(async () => (await isReplaced(token)) && !!(await keyValueStorage.getItem('token')));
    const eraseOwn = async (key: string) => {
      if (!(await isOthers)) await erase(key);
    };
    await Promise.all(keys.map((key) => write(key, null, () => eraseOwn(key))));
  },

  async getAll(): Promise<Record<string, string>> {
    const stored = await inOrder(async () => keyValueStorage.multiGet(await keyValueStorage.getAllKeys()));
    const secrets = await Promise.all([...secretKeys].map(async (key) => [key, await textStorage.get(key)] as const));
    return Object.fromEntries([...stored, ...secrets].filter((entry): entry is [string, string] => entry[1] !== null));
  },

  async clear(): Promise<void> {
    written.clear();
    await inOrder(async () => {
      await Promise.all([keyValueStorage.clear(), ...[...secretKeys].map(secureStorage.remove)]);
    });
  },
};
