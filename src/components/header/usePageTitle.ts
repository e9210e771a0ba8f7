import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Puts a title of the page's own into its header; without one that of the route stays. */
export function usePageTitle(title?: string): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);
}
