import { useRef } from 'react';

const GUARD_MS = 1000;

/** Lets a press through unless another came within the last second, so that a double tap acts once. */
export function usePressGuard(isOn: boolean): (act: () => void) => void {
  const isHeld = useRef(false);

  return (act) => {
    if (!isOn) {
      act();
      return;
    }
    const mayAct = !isHeld.current;
    isHeld.current = true;
    // Every press clears the guard in its turn, ignored ones too.
    setTimeout(() => {
      isHeld.current = false;
    }, GUARD_MS);
    if (mayAct) act();
  };
}
