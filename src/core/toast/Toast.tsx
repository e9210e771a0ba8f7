import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform, Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import type { DrawingProps } from '@/platform/Drawing.types';
import appTheme from '@/theme/appTheme';

interface ToastContent {
  title?: unknown;
  type?: string;
  /** In milliseconds. */
  duration?: number;
}

type Host = (content: ToastContent) => void;

const hosts: Host[] = [];

const pen = { stroke: appTheme.whiteColor, strokeWidth: 4 };

const icons: Record<string, DrawingProps['paths']> = {
  success: [{ ...pen, d: 'm10 26 10 10 20-22' }],
  error: [{ ...pen, d: 'M25 5a20 20 0 1 0 0 40 20 20 0 0 0 0-40Zm0 10v13m0 6v1' }],
};

const words = (title: unknown): string => {
  if (title === undefined) return '';
  return typeof title === 'string' || typeof title === 'number' ? String(title) : JSON.stringify(title);
};

/** Shows a short message over every page; a text alone, or with an icon and a duration. */
export function showToast(message: string | ToastContent): void {
  const content = typeof message === 'string' ? { title: message } : message;
  // A browser reads out what appears as a status, a phone does not.
  if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibility(words(content.title));
  hosts.at(-1)?.(content);
}

/** The place where messages appear: mounted once, beside the pages. */
export function Toast() {
  const [content, setContent] = useState<ToastContent | null>(null);
  const [shown] = useState(() => new Animated.Value(0));
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    let current: ToastContent | null = null;
    const show: Host = (next) => {
      clearTimeout(hiding.current);
      current = next;
      setContent(next);
      shown.setValue(0);
      Animated.timing(shown, {
        toValue: 1,
        duration: 200,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: false,
      }).start();
      hiding.current = setTimeout(() => {
        current = null;
        setContent(null);
      }, next.duration ?? 2000);
    };
    hosts.push(show);
    return () => {
      clearTimeout(hiding.current);
      hosts.splice(hosts.indexOf(show), 1);
      // A sheet that closes takes its host along: the message goes on beneath.
      if (current) hosts.at(-1)?.(current);
    };
  }, [shown]);

  if (!content) return null;
  const icon = icons[content.type ?? ''];
  const title = words(content.title);
  const scale = shown.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0.8, 1] });

  return (
    <View pointerEvents="none" style={styles.layer}>
      <Animated.View role="status" style={[styles.box, { opacity: shown, transform: [{ scale }] }]}>
        {icon && <Drawing width={50} height={50} paths={icon} style={styles.icon} />}
        {title !== '' && <Text style={styles.title}>{title}</Text>}
      </Animated.View>
    </View>
  );
}

/** The same message service by the name under which components know it. */
Toast.show = showToast;

const styles = myStyleSheet.create({
  layer: { ...myStyleSheet.absoluteFillObject, alignItems: 'center', zIndex: 999 },
  box: {
    position: 'absolute',
    top: '40%',
    maxWidth: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    paddingVertical: 7,
    borderRadius: 4,
    backgroundColor: appTheme.fontPrimary,
  },
  icon: { width: 50, height: 50 },
  title: { marginVertical: 5, color: appTheme.whiteColor, textAlign: 'center' },
});
