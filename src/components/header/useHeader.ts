import { useNavigation } from '@react-navigation/native';
import { createElement, type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';

export interface HeaderParts {
  /** In place of the route's own. */
  title?: string;
  /** At the right end. What stands there stays when it is undefined. */
  right?: ReactNode;
}

/** A place in the header. What stands there changes without the navigator, which would draw all open pages' headers. */
function createSlot() {
  let content: ReactNode;
  const listeners = new Set<() => void>();
  return {
    content: () => content,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    fill(next: ReactNode) {
      content = next;
      for (const tell of listeners) tell();
    },
  };
}

const Content = ({ slot }: { slot: ReturnType<typeof createSlot> }) =>
  useSyncExternalStore(slot.subscribe, slot.content);

/** What a page puts into its header. */
export function useHeader({ title, right }: HeaderParts): void {
  const navigation = useNavigation();
  const [slot] = useState(createSlot);
  const isFilled = right === undefined ? undefined : !!right;
  useLayoutEffect(() => slot.fill(right), [slot, right]);
  useLayoutEffect(() => {
    const headerRight = () => isFilled && createElement(Content, { slot });
    navigation.setOptions({ ...(title && { title }), ...(isFilled !== undefined && { headerRight }) });
  }, [navigation, title, isFilled, slot]);
}
