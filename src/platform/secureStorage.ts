import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { createLog } from './log';

const log = createLog('secureStorage');

export const survivesRestart: boolean = true;

/** The store's keys may hold letters, digits, ".", "-" and "_" only: all other characters become "_" and their code. */
const storeKey = (key: string): string =>
  key.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** What the phone can no longer decrypt counts as not there: it would stand in the way of every login. */
export const get = (key: string): Promise<string | null> =>
  getItemAsync(storeKey(key)).catch(() => {
    // The error would tell the key, and with it whose login this is.
    log.warn('A value could not be read.');
    return null;
  });

export const set = (key: string, value: string): Promise<void> => setItemAsync(storeKey(key), value);

export const remove = (key: string): Promise<void> => deleteItemAsync(storeKey(key));
