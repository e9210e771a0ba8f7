import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Closes a page once what it makes is made. Another page may lie over it then: it closes when that is left. */
export function useCloseWhenMade(): [isMade: boolean, close: () => void] {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isMade, setMade] = useState(false);
  useEffect(() => {
    if (isMade && isFocused) navigation.goBack();
  }, [isMade, isFocused, navigation]);
  return [isMade, () => setMade(true)];
}
