import { useEffect, useEffectEvent } from 'react';

interface PendingInput {
  fieldName: string;
  /** Reports the text if it has not been reported yet, and gives it. */
  commit: () => string | undefined;
}

const inputs = new Set<PendingInput>();

/** For fields that report only when they are left: lets pages ask for the text that is still being typed. */
export function usePendingInput(fieldName: string, commit: PendingInput['commit']): void {
  const present = useEffectEvent(commit);
  useEffect(() => {
    const input = { fieldName, commit: () => present() };
    inputs.add(input);
    return () => {
      inputs.delete(input);
    };
  }, [fieldName]);
}

/**
 * Makes every field report what was typed last. Pages call it before they check and send, and lay the texts that it
 * gives, by field name, over their record: `const record = { ...prices, ...commitAll() }`.
 */
export function commitAll(): Record<string, string> {
  const texts: Record<string, string> = {};
  for (const { fieldName, commit } of [...inputs]) {
    const text = commit();
    if (text !== undefined && fieldName) texts[fieldName] = text;
  }
  return texts;
}
