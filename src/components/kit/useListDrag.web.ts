import { useEffect, useEffectEvent } from 'react';
import type { UseListDrag } from './useListDrag.types';

/** Turns of a mouse wheel that follow each other closer are one movement, as are those of a swing on a touch pad. */
const PAUSE_MS = 200;

const scrollingKeys = ['ArrowDown', 'PageDown', 'End', ' '];

/** Browsers report scrolling, but not who began it. */
export const useListDrag: UseListDrag = (list, onDrag) => {
  const tell = useEffectEvent(onDrag);

  useEffect(() => {
    const element = list.current?.getScrollableNode() as HTMLElement;
    const listeners = new AbortController();
    const options = { signal: listeners.signal, passive: true };
    const begin = () => tell(element.scrollHeight - element.scrollTop - element.clientHeight);
    let isTouched = false;
    let lastTurn = Number.NEGATIVE_INFINITY;

    element.addEventListener(
      'touchstart',
      () => {
        isTouched = false;
      },
      options,
    );
    element.addEventListener(
      'touchmove',
      () => {
        if (!isTouched) begin();
        isTouched = true;
      },
      options,
    );
    element.addEventListener(
      'wheel',
      ({ timeStamp }) => {
        if (timeStamp - lastTurn > PAUSE_MS) begin();
        lastTurn = timeStamp;
      },
      options,
    );
    element.addEventListener(
      'keydown',
      ({ key, repeat }) => {
        if (!repeat && scrollingKeys.includes(key)) begin();
      },
      options,
    );
    return () => listeners.abort();
  }, [list]);

  return {};
};
