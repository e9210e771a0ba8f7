import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Takes the phone's back key while `isHeld`. Of several holders the last one gets it. */
export function useBackKey(onBack: () => void, isHeld = true): void {
  const press = useEffectEvent(onBack);
  useEffect(() => {
    if (!isHeld) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      press();
      return true;
    });
    return () => subscription.remove();
  }, [isHeld]);
}

export const exitApp = (): void => BackHandler.exitApp();
