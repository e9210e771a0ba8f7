import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';

export interface HeaderParts {
  /** In place of the route's own. */
  title?: string;
  /** At the right end. What stands there stays when it is undefined. */
  right?: ReactNode;
}

/** What a page puts into its header. */
export function useHeader({ title, right }: HeaderParts): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ ...(title && { title }), ...(right !== undefined && { headerRight: () => right }) });
  }, [navigation, title, right]);
}
