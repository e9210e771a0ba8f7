import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useBackKey } from '@/platform/backKey';
import { QuitButton } from './QuitButton';

const stay = () => {};

/** For the first page of each tab of a session: the way out is in its header, and no key or gesture leads there by mistake. */
export function useSessionPage(): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <QuitButton /> });
    navigation.getParent()?.setOptions({ gestureEnabled: false });
  }, [navigation]);
  useBackKey(stay, useIsFocused());
}
