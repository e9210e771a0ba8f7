import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { mayPress } from '@/core/session/pressGuard';
import { BackButton } from './BackButton';
import { type HeaderParts, useHeader } from './useHeader';

interface TabHeader extends HeaderParts {
  /** Where the arrow leads if not back. */
  onBack?: () => void;
}

/** The header of a tab in a station's own pages. The arrow of each leads to the first tab, and from there out. */
export function useTabHeader({ title, onBack, right }: TabHeader): void {
  const navigation = useNavigation();
  const goBack = useEffectEvent(() => mayPress() && (onBack ?? navigation.goBack)());
  useHeader({ title, right });

  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <BackButton onPress={() => goBack()} /> });
  }, [navigation]);
}
