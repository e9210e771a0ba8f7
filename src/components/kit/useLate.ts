import { useEffect, useState } from 'react';

const PATIENCE = 300;

/** Whether something has lasted so long that a waiting sign should tell of it. Shown at once, signs only flash. */
export function useLate(isWaiting = true): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isWaiting]);
  return isLate;
}
