import { useMemo, useSyncExternalStore } from 'react';
import type { TextKey } from '@/i18n/dictionary';
import engine, { plainText } from './i18nCore';

/** Texts for a page, which is drawn again when the language changes. */
export function useI18nFormat() {
  const language = useSyncExternalStore(engine.subscribe, () => engine.language);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `t` tells memoised children of the new language
  return useMemo(() => ({ t: (key: TextKey) => plainText(key), i18n: engine }), [language]);
}
