import { useState } from 'react';

/** Adapts state of the component when the owner hands it another value. Runs while drawing, so nothing old is seen. */
export function useChange(value: unknown, adapt: () => void): void {
  const [seen, setSeen] = useState(value);
  if (value === seen) return;
  setSeen(value);
  adapt();
}
