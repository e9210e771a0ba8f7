import { useEffect, useEffectEvent } from 'react';

const holders: (() => void)[] = [];

function onKey(event: KeyboardEvent): void {
  if (event.key !== 'Escape') return;
  // The browser would close its dialogs by itself.
  event.preventDefault();
  holders.at(-1)?.();
}

/** Takes the Escape key while `isHeld`. Of several holders the last one gets it. */
export function useBackKey(onBack: () => void, isHeld = true): void {
  const press = useEffectEvent(onBack);
  useEffect(() => {
    if (!isHeld) return;
    const holder = () => press();
    // On its way down: text fields let no key come up again.
    if (holders.push(holder) === 1) window.addEventListener('keydown', onKey, true);
    return () => {
      holders.splice(holders.indexOf(holder), 1);
      if (!holders.length) window.removeEventListener('keydown', onKey, true);
    };
  }, [isHeld]);
}

/** A page cannot close its window. */
export function exitApp(): void {}
