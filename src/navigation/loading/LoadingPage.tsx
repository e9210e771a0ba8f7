import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { navigate } from '@/core/navigation/rootNavigation';
import { LoadingBackground } from '@/theme/pictures/LoadingBackground';

/** Lies beneath the login page. Whoever comes back to it is led on. */
export function LoadingPage() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) navigate('login');
  }, [isFocused]);
  return isFocused && <LoadingBackground />;
}
