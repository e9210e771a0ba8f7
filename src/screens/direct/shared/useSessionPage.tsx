import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { BackButton } from '@/components/header/BackButton';
import { QuitButton } from './QuitButton';

/** For the first page of each tab of a session: the way out is in its header, and no gesture leads there by mistake. */
export function useSessionPage(goesBack = false): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions(
      goesBack
        ? { headerLeft: () => <BackButton onPress={navigation.goBack} /> }
        : { headerRight: () => <QuitButton /> },
    );
    navigation.getParent()?.setOptions({ gestureEnabled: false });
  }, [navigation, goesBack]);
}
