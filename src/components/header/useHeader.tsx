import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { type LiveValue, liveValue, useLiveValue } from '@/platform/liveValue';

export interface HeaderParts {
  /** In place of the route's own. */
  title?: string;
  /** At the right end; undefined leaves what others have put there. */
  right?: ReactNode;
}

const Right = ({ content }: { content: LiveValue<ReactNode> }) => useLiveValue(content);

/** What a page puts into its header. */
export function useHeader({ title, right }: HeaderParts): void {
  const navigation = useNavigation();
  // Changes by itself: told of each change, the navigator would draw the headers of all open pages.
  const [content] = useState(() => liveValue<ReactNode>(null));
  const isFilled = right === undefined ? undefined : !!right;

  useLayoutEffect(() => content.set(right), [content, right]);
  useLayoutEffect(() => {
    const headerRight = isFilled && (() => <Right content={content} />);
    navigation.setOptions({ ...(title && { title }), ...(isFilled !== undefined && { headerRight }) });
  }, [navigation, title, isFilled, content]);
}
