import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { BackButton } from '@/components/header/BackButton';
import { useHeader } from '@/components/header/useHeader';
import { QuitButton } from './QuitButton';

/** For the first page of each tab of a session: the way out is in its header, and no gesture leads there by mistake. */
export function useSessionPage(goesBack = false): void {
  const navigation = useNavigation();
  useHeader({ right: goesBack ? undefined : <QuitButton /> });
  useLayoutEffect(() => {
    if (goesBack) navigation.setOptions({ headerLeft: () => <BackButton onPress={navigation.goBack} /> });
    navigation.getParent()?.setOptions({ gestureEnabled: false });
  }, [navigation, goesBack]);
}
