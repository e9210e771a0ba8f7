import { useNavigation, usePreventRemove } from '@react-navigation/native';

/** Asks before the page is left by its button, a gesture or a key. A reset, such as to the login page, always passes. */
export function useLeaveGuard(isHeld: boolean, mayLeave: () => Promise<boolean>): void {
  const navigation = useNavigation();
  usePreventRemove(isHeld, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    if (action.type === 'RESET') leave();
    else void mayLeave().then((isLeaving) => isLeaving && leave());
  });
}
