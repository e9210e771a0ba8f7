import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { ModalLayerProps } from './ModalLayer.types';

/**
 * Shows its content over the whole screen. React Native's own Modal will not do: iOS opens none while another one is
 * open or closing, so that a notice that follows on a sheet would never be seen.
 */
export function ModalLayer({ visible, children }: ModalLayerProps) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!visible) return;
    const fade = Animated.timing(opacity, { toValue: 1, duration: 200, useNativeDriver: true });
    fade.start();
    return () => {
      fade.stop();
      opacity.setValue(0);
    };
  }, [visible, opacity]);

  if (!visible) return null;
  return (
    <FullWindowOverlay>
      <Animated.View style={[styles.layer, { opacity }]}>{children}</Animated.View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
