import { useRef } from 'react';

/** Lets a press through unless another came just before, so that a double tap acts once. */
export function usePressGuard(isOn: boolean, time = 1000): (act: () => void) => void {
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
    }, time);
    if (mayAct) act();
  };
}
