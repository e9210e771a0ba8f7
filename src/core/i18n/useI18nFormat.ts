import { useMemo, useSyncExternalStore } from 'react';
import type { TextKey } from '@/i18n/dictionary';
import engine, { plainText } from './i18nCore';

function subscribe(onChange: () => void): () => void {
  engine.on('languageChanged', onChange);
  return () => engine.off('languageChanged', onChange);
}

/** Texts for a page, which is drawn again when the language changes. */
export function useI18nFormat() {
  const language = useSyncExternalStore(subscribe, () => engine.language);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `t` tells memoised children of the new language
  return useMemo(
    () => ({ t: (key: TextKey) => plainText(key), i18n: engine, ready: engine.isInitialized }),
    [language],
  );
}
