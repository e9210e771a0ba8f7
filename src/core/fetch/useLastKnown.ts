import { useState } from 'react';

/** The value or, while there is none, the one before. Give it what stays the same from one render to the next. */
export function useLastKnown<T>(value: T): T {
  const [last, setLast] = useState(value);
  const known = value ?? last;
  if (known !== last) setLast(known);
  return known;
}
