import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ScrollView } from 'react-native';

/** Turns of a mouse wheel that follow each other closer are one movement, as are those of a swing on a touch pad. */
const PAUSE_MS = 200;

const scrollingKeys = ['ArrowDown', 'PageDown', 'End', ' '];

/** Reports in a browser, which tells of scrolling but not who began it, each time the user begins to move a list. */
export function useListDrag(view: RefObject<ScrollView | null>, onDrag: (unseen: number) => void): void {
  const tell = useEffectEvent(onDrag);

  useEffect(() => {
    const element = view.current?.getScrollableNode() as HTMLElement;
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
  }, [view]);
}
