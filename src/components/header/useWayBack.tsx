import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { BackButton } from './BackButton';

/** Whether the header has its arrow, for a page that leads on by itself or has to be dealt with. */
export function useWayBack(hasWayBack: boolean): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => hasWayBack && <BackButton onPress={navigation.goBack} /> });
  }, [navigation, hasWayBack]);
}
