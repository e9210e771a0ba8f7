import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

/** Takes the arrow out of the header of a page that leads on by itself or has to be dealt with. */
export function useNoBackButton(isHidden = true): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    if (isHidden) navigation.setOptions({ headerLeft: () => null });
  }, [navigation, isHidden]);
}
