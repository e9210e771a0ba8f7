import { useMemo, useSyncExternalStore } from 'react';
import type { TextKey } from '@/i18n/dictionary';
import engine, { plainText } from './i18nCore';

/** Texts for a page, which is drawn again when the language changes. */
export function useI18nFormat() {
  const language = useSyncExternalStore(engine.subscribe, () => engine.language);
  return useMemo(() => ({ t: (key: TextKey) => plainText(key, language), i18n: engine }), [language]);
}
