import { useState } from 'react';

/** The value or, while there is none, the one before. It may not be made anew by each render, which would never end. */
export function useLastKnown<T>(value: T): T {
  const [last, setLast] = useState(value);
  const known = value ?? last;
  if (known !== last) setLast(known);
  return known;
}
