import { useEffect, useEffectEvent } from 'react';
import type { ViewStyle } from 'react-native';
import type { UseWheelMotion } from './useWheelMotion.types';

/** Browsers of some age do not tell the end of a scroll: so long without a move is taken for it. */
const STILL_MS = 100;

const style = { overscrollBehavior: 'contain', cursor: 'grab', userSelect: 'none' } as unknown as ViewStyle;
/** How far an element is turned on the screen, as under a chart that fills an upright window. */
function turnOf(element: HTMLElement): number {
  let all = new DOMMatrix();
  for (let each: HTMLElement | null = element; each; each = each.parentElement) {
    all = new DOMMatrix(getComputedStyle(each).transform).multiply(all);
  }
  return Math.atan2(all.b, all.a);
}

const rowsOfKey: Record<string, number | undefined> = { ArrowUp: -1, ArrowDown: 1 };

export const useWheelMotion: UseWheelMotion = (view, itemHeight, events) => {
  const onGrab = useEffectEvent(events.onGrab);
  const onMove = useEffectEvent(events.onMove);
  const onStop = useEffectEvent(events.onStop);
  const onStep = useEffectEvent(events.onStep);

  useEffect(() => {
    const element = view.current?.getScrollableNode() as HTMLElement;
    const frame = element.parentElement;
    const listeners = new AbortController();
    const { signal } = listeners;
    let stop: ReturnType<typeof setTimeout> | undefined;
    let isHeld = false;
    /** Where the mouse, or a finger on a turned wheel, took hold, and the wheel's offset there. */
    let drag: { x: number; y: number; offset: number } | undefined;
    const turn = turnOf(element);
    const hold = ({ clientX: x, clientY: y }: MouseEvent | Touch) => {
      drag = { x, y, offset: element.scrollTop };
    };
    const pull = ({ clientX, clientY }: MouseEvent | Touch) => {
      if (!drag) return;
      element.scrollTop = drag.offset + Math.sin(turn) * (clientX - drag.x) - Math.cos(turn) * (clientY - drag.y);
    };

    const awaitStop = () => {
      clearTimeout(stop);
      if (!isHeld) stop = setTimeout(() => onStop(element.scrollTop), STILL_MS);
    };
    const grab = (event: Event) => {
      // Around the wheel the same move would pull the page.
      event.stopPropagation();
      isHeld = true;
      clearTimeout(stop);
      onGrab();
    };
    const letGo = () => {
      isHeld = false;
      drag = undefined;
      awaitStop();
    };

    element.addEventListener(
      'scroll',
      () => {
        onMove(element.scrollTop);
        awaitStop();
      },
      { signal },
    );
    element.addEventListener('touchstart', grab, { signal, passive: true });
    if (turn) {
      // The browser scrolls along the screen only.
      element.addEventListener('touchstart', (event) => hold(event.touches[0]), { signal, passive: true });
      element.addEventListener(
        'touchmove',
        (event) => {
          event.preventDefault();
          pull(event.touches[0]);
        },
        { signal, passive: false },
      );
    }
    element.addEventListener('touchend', letGo, { signal });
    element.addEventListener('touchcancel', letGo, { signal });

    element.addEventListener(
      'mousedown',
      (event) => {
        grab(event);
        event.preventDefault();
        frame?.focus({ preventScroll: true });
        hold(event);
      },
      { signal },
    );
    document.addEventListener('mousemove', pull, { signal });
    document.addEventListener('mouseup', () => drag && letGo(), { signal });

    element.addEventListener(
      'wheel',
      (event) => {
        // A notch of a mouse wheel would jump over rows; a touch pad's small moves scroll as they are.
        const isNotch = event.deltaMode !== WheelEvent.DOM_DELTA_PIXEL || Math.abs(event.deltaY) >= itemHeight;
        if (isNotch) {
          event.preventDefault();
          onStep(Math.sign(event.deltaY));
        } else {
          onGrab();
        }
      },
      { signal, passive: false },
    );

    frame?.addEventListener(
      'keydown',
      (event) => {
        const rows = rowsOfKey[event.key];
        if (!rows) return;
        event.preventDefault();
        onStep(rows);
      },
      { signal },
    );

    return () => {
      listeners.abort();
      clearTimeout(stop);
    };
  }, [view, itemHeight]);

  // The frame around the scroll view has the focus.
  return { style, tabIndex: -1 };
};
