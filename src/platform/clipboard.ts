import { setStringAsync } from 'expo-clipboard';

/** Whether the text now is on the clipboard. */
export const setText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);
