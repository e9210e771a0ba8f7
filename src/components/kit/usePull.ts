import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { View } from 'react-native';

/** How far down the finger moves until letting go refreshes. */
export const PULL_LIMIT = 70;
const START = 10;

/** Whether something between the touched element and the list scrolls back first, or follows the finger itself. */
function isTaken(target: Element, list: Element): boolean {
  if (target.closest('input, textarea')) return true;
  for (let element: Element | null = target; element && element !== list; element = element.parentElement) {
    if (element.scrollTop > 0 || getComputedStyle(element).touchAction === 'none') return true;
  }
  return false;
}

/** Follows a finger or a mouse that pulls a list down from its upper end, and gives how far it is pulled. */
export function usePull(list: RefObject<View | null>, isOn: boolean, onPulled: () => void): number {
  const [distance, setDistance] = useState(0);
  const mayPull = useEffectEvent(() => isOn);
  const tellPulled = useEffectEvent(onPulled);

  useEffect(() => {
    const element = list.current as unknown as HTMLElement;
    const listeners = new AbortController();
    const { signal } = listeners;
    let start: { x: number; y: number } | undefined;
    let pulled = 0;

    const begin = (event: Event, { clientX: x, clientY: y }: Touch | MouseEvent) => {
      start = mayPull() && !isTaken(event.target as Element, element) ? { x, y } : undefined;
    };
    const move = (event: Event, { clientX, clientY }: Touch | MouseEvent) => {
      if (!start) return;
      const down = clientY - start.y;
      if (!pulled) {
        // What begins upwards or sideways is no pull.
        if (down < 0 || Math.abs(clientX - start.x) > START) start = undefined;
        if (!start || down < START) return;
      }
      event.preventDefault();
      getSelection()?.removeAllRanges();
      pulled = Math.max(1, down);
      setDistance(pulled);
    };
    const end = () => {
      if (start && pulled >= PULL_LIMIT) tellPulled();
      start = undefined;
      setDistance(0);
      // Not before the click that follows.
      setTimeout(() => {
        pulled = 0;
      });
    };
    // The mouse button let go over a control would press it.
    const keepClick = (event: Event) => pulled && event.stopPropagation();

    element.addEventListener('touchstart', (event) => begin(event, event.touches[0]), { signal, passive: true });
    element.addEventListener('touchmove', (event) => move(event, event.touches[0]), { signal, passive: false });
    element.addEventListener('touchend', end, { signal });
    element.addEventListener('touchcancel', end, { signal });
    element.addEventListener('mousedown', (event) => begin(event, event), { signal });
    document.addEventListener('mousemove', (event) => move(event, event), { signal });
    document.addEventListener('mouseup', end, { signal });
    element.addEventListener('click', keepClick, { signal, capture: true });
    return () => listeners.abort();
  }, [list]);

  return distance;
}
