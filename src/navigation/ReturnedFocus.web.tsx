import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';

/** Gives the keyboard back to what has opened the next page, once that is closed. */
export function ReturnedFocus() {
  const isFocused = useIsFocused();
  const opener = useRef<HTMLElement | null>(null);
  useLayoutEffect(() => {
    if (!isFocused) opener.current = document.activeElement as HTMLElement | null;
  }, [isFocused]);
  useEffect(() => {
    if (!isFocused) return;
    const frame = requestAnimationFrame(() => opener.current?.focus({ preventScroll: true }));
    return () => cancelAnimationFrame(frame);
  }, [isFocused]);
  return null;
}
