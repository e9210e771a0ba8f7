import type { TextKey } from '@/i18n/dictionary';

/** Checks a name that the server takes with 2 to 200 characters. */
export const sizedName =
  (empty: TextKey, rule: TextKey) =>
  (text = ''): TextKey | undefined => {
    if (!text) return empty;
    return text.length < 2 || text.length > 200 ? rule : undefined;
  };
