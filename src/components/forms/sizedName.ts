import type { TextKey } from '@/i18n/dictionary';

/** Checks a name that the server takes with 2 to 200 characters. */
export const sizedName =
  (empty: TextKey, rule: TextKey) =>
  (text = ''): TextKey | undefined => {
    const { length } = text.trim();
    if (!length) return empty;
    return length < 2 || text.length > 200 ? rule : undefined;
  };
