import type { StoredEntry } from './keyValueStorage.types';

export const getItem = async (key: string): Promise<string | null> => localStorage.getItem(key);

export const setItem = async (key: string, value: string): Promise<void> => localStorage.setItem(key, value);

export const removeItem = async (key: string): Promise<void> => localStorage.removeItem(key);

export const getAllKeys = async (): Promise<string[]> => Object.keys(localStorage);

export const multiGet = async (keys: string[]): Promise<StoredEntry[]> =>
  keys.map((key) => [key, localStorage.getItem(key)]);

export const clear = async (): Promise<void> => localStorage.clear();
