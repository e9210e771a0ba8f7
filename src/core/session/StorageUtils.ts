import { isJSONString } from '@/core/format/isJSONString';
import { createLog } from '@/platform/log';
import { textStorage } from './textStorage';

const log = createLog('StorageUtils');

const decode = (text: string) => (isJSONString(text) ? JSON.parse(text) : text);

/** The key-value storage of the current interface: values are kept as JSON, foreign texts are read as they are. */
// biome-ignore lint/complexity/noStaticOnlyClass: called as StorageUtils.add everywhere
export class StorageUtils {
  static add(key: string, value: unknown): Promise<void> {
    return textStorage.set(key, JSON.stringify(value ?? null));
  }

  // biome-ignore lint/suspicious/noExplicitAny: each key has a form of its own
  static async get<T = any>(key: string): Promise<T | null> {
    const text = await textStorage.get(key);
    return text === null ? null : decode(text);
  }

  static remove(key: string): Promise<void> {
    return textStorage.remove(key);
  }

  // biome-ignore lint/suspicious/noExplicitAny: each key has a form of its own
  static async getAll(): Promise<Record<string, any> | undefined> {
    try {
      const texts = await textStorage.getAll();
      return Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, decode(text)]));
    } catch (error) {
      log.warn('Error getting stored values:', error);
      return undefined;
    }
  }

  static async clearAll(): Promise<void> {
    try {
      await textStorage.clear();
      log.info('All items have been removed.');
    } catch (error) {
      log.warn('Error removing items:', error);
    }
  }
}
