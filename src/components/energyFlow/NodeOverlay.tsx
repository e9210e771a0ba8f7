import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useBackKey } from '@/platform/backKey';
import { ink } from '@/theme/ink';

const DURATION_MS = 300;

interface NodeOverlayProps {
  /** The node's place, seen from the middle of the diagram. */
  origin: { x: number; y: number };
  /** Shows and hides the details at once. */
  isStill: boolean;
  /** Called when the details have shrunk back into their node. */
  onClosed: () => void;
  children: ReactNode;
}

/** Details that grow out of a node until they cover the diagram, and go back at a press or when the page is left. */
export function NodeOverlay({ origin, isStill, onClosed, children }: NodeOverlayProps) {
  const { t } = useI18nFormat();
  const isFocused = useIsFocused();
  const [isClosing, setIsClosing] = useState(false);
  const [scale] = useState(() => new Animated.Value(0));
  const isOpen = isFocused && !isClosing;
  const close = () => setIsClosing(true);
  useBackKey(close, isOpen);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one run for each opening and closing
  useEffect(() => {
    const run = Animated.timing(scale, {
      toValue: isOpen ? 1 : 0,
      duration: isStill ? 0 : DURATION_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    run.start(({ finished }) => finished && !isOpen && onClosed());
    return () => run.stop();
  }, [isOpen]);

  const away = scale.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  const transform = [
    { translateX: Animated.multiply(away, origin.x) },
    { translateY: Animated.multiply(away, origin.y) },
    { scale },
  ];

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.layer}>
      <Animated.View style={[styles.panel, { transform }]}>
        {children}
        <CustomIcon
          name="icon_app_close_16"
          size={16}
          color={ink.normal}
          aria-label={t('base.close')}
          onPress={close}
          style={styles.close}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, cursor: 'auto' },
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: ink.paper },
  close: { position: 'absolute', top: 16, right: 16 },
});
