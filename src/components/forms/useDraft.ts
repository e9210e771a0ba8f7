import { useRef, useState } from 'react';
import { usePendingInput } from './pendingInputs';

/**
 * A text that a field keeps to itself until it is left, or until a page asks for it.
 * `report` hands it on and gives the text as it was reported.
 */
export function useDraft(fieldName: string, report: (typed: string) => string) {
  const [draft, setDraft] = useState<string>();
  /** Beside the state, because a page may ask before the next drawing. */
  const latest = useRef<string>(undefined);

  const change = (typed: string | undefined) => {
    latest.current = typed;
    setDraft(typed);
  };
  const commit = () => {
    const typed = latest.current;
    if (typed === undefined) return undefined;
    change(undefined);
    return report(typed);
  };
  usePendingInput(fieldName, commit);

  return { draft, change, commit };
}
