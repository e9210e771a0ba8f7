import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useBackKey } from '@/platform/backKey';
import { BackButton } from './BackButton';

/**
 * What the arrow and the phone's back key do on this page while it is given; no gesture leaves it then. Ways that the
 * page's own code goes always pass: to stop those as well there is `useLeaveGuard`.
 */
export function useOnBackPress(goBack: (() => void) | undefined): void {
  const navigation = useNavigation();
  const isHeld = useIsFocused() && goBack !== undefined;
  const press = useEffectEvent(() => (goBack ?? navigation.goBack)());
  useBackKey(() => goBack?.(), isHeld);

  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <BackButton onPress={() => press()} /> });
  }, [navigation]);

  useLayoutEffect(() => {
    // Tabs move with the page that holds them.
    (navigation.getParent() ?? navigation).setOptions({ gestureEnabled: isHeld ? false : undefined });
  }, [navigation, isHeld]);
}
