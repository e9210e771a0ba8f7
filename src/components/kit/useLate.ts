import { useEffect, useState } from 'react';

/** Whether something has lasted so long that a waiting sign should tell of it. Shown at once, signs only flash. */
export function useLate(isWaiting = true, patience = 300): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLate(true), patience);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isWaiting, patience]);
  return isLate;
}
