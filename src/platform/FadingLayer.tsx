import { createContext, Fragment, type ReactNode, useContext, useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { noteArrival } from './doubleTap';

/** How long a closed layer takes to go. */
export const LEAVE_MS = 200;

const Leaving = createContext(false);

/** Whether the layer around has been closed and is on its way out. */
export const useIsLeaving = (): boolean => useContext(Leaving);

/** Whether a layer is on the screen: a closed one stays for a moment, or a double tap would press the page beneath. */
export function useStays(visible: boolean): boolean {
  const [isThere, setIsThere] = useState(visible);
  if (visible && !isThere) setIsThere(true);

  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(() => setIsThere(false), LEAVE_MS);
    return () => clearTimeout(timer);
  }, [visible]);

  return visible || isThere;
}

// What is pressed in a layer would otherwise reach the pressable in which the layer was declared.
const keepsPresses =
  Platform.OS === 'web'
    ? { onClick: (event: { stopPropagation(): void }) => event.stopPropagation() }
    : { onStartShouldSetResponder: () => true };

/** What a layer shows: fades in, and out once it is no longer visible. */
export function FadingLayer({ visible, children }: { visible: boolean; children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));
  // Opened again before it was gone, it begins anew.
  const [{ wasVisible, openings }, setOpened] = useState({ wasVisible: visible, openings: 0 });
  if (visible !== wasVisible) setOpened({ wasVisible: visible, openings: openings + Number(visible) });

  useEffect(() => {
    if (visible) noteArrival();
    const toValue = visible ? 1 : 0;
    const fade = Animated.timing(opacity, { toValue, duration: LEAVE_MS, useNativeDriver: Platform.OS !== 'web' });
    fade.start();
    return () => {
      fade.stop();
      // What lies beneath comes to the front. Not once more when the layer has faded: a tap may be under way.
      if (visible) noteArrival();
    };
  }, [visible, opacity]);

  return (
    <Leaving value={!visible}>
      <Animated.View aria-hidden={!visible} style={[styles.layer, { opacity }]} {...keepsPresses}>
        <Fragment key={openings}>{children}</Fragment>
      </Animated.View>
    </Leaving>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
