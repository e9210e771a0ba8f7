import { useState } from 'react';
import type { FieldValue, Verdict } from './formFieldOption';

/**
 * The text under a field: the latest word of the field's own check or of its owner.
 * A new value is checked at once, since whatever was said of the old one no longer counts.
 */
export function useFieldError(
  error: Verdict,
  value?: FieldValue,
  check: (value: FieldValue) => Verdict = () => '',
): [shown: Verdict, show: (verdict: Verdict) => void] {
  const [shown, setShown] = useState(() => error || (value ? check(value) : ''));
  const [seen, setSeen] = useState({ error, value });

  if (seen.error !== error || seen.value !== value) {
    setSeen({ error, value });
    if (error && seen.error !== error) setShown(error);
    else if (value && seen.value !== value) setShown(check(value));
    else if (shown === seen.error) setShown(error);
  }
  return [shown, setShown];
}
