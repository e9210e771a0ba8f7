import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';
import { mayPress } from '@/core/session/pressGuard';
import { BackButton } from './BackButton';

interface TabHeader {
  title?: string;
  /** Where the arrow leads if not back. */
  onBack?: () => void;
  /** At the right end; kept by the caller from one drawing to the next. What stands there stays when it is undefined. */
  right?: ReactNode;
}

/** The header of a tab in a station's own pages. The arrow of each leads to the first tab, and from there out. */
export function useTabHeader({ title, onBack, right }: TabHeader): void {
  const navigation = useNavigation();

  useLayoutEffect(() => {
    const goBack = () => mayPress() && (onBack ?? navigation.goBack)();
    navigation.setOptions({
      ...(title && { title }),
      headerLeft: () => <BackButton onPress={goBack} />,
      ...(right !== undefined && { headerRight: () => right }),
    });
  }, [navigation, title, onBack, right]);
}
