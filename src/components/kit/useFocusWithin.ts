import { useRef, useState } from 'react';
import type { BlurEvent, View } from 'react-native';

/** Whether the focus is in a field or on one of its buttons, which the Tab key reaches. */
export function useFocusWithin(onChange?: (isFocused: boolean) => void) {
  const area = useRef<View>(null);
  const [isFocused, setFocused] = useState(false);
  const change = (isNowFocused: boolean) => {
    setFocused(isNowFocused);
    onChange?.(isNowFocused);
  };
  const leave = ({ nativeEvent }: BlurEvent) => {
    // A browser tells where the focus goes: to a button of the field, say.
    const { relatedTarget } = nativeEvent as { relatedTarget?: Node | null };
    const isWithin = relatedTarget && (area.current as unknown as Node).contains(relatedTarget);
    if (!isWithin) change(false);
  };
  return { area, isFocused, enter: () => change(true), leave };
}
