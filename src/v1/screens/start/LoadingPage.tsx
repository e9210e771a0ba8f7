import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAccent } from '@/components/kit/accent';
import { LoadingBackground } from '@/theme/pictures/LoadingBackground';
import { start } from './start';

/** Stands in front until it is known with which page the legacy interface opens. */
export default function LoadingPage() {
  const navigation = useNavigation();
  const { buttonColor } = useAccent();
  useEffect(() => {
    void start(navigation.isFocused);
  }, [navigation]);
  return <LoadingBackground color={buttonColor} />;
}
