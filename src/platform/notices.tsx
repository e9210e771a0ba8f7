import { type ReactNode, useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, Text, View } from 'react-native';

import { AlertDialog } from './alert';
import { liveValue, useLiveValue } from './liveValue';

type Placement = 'top' | 'center' | 'bottom';

interface NoticeOptions {
  placement?: Placement;
  /** Distance from the upper edge of a notice placed at the top. */
  marginTop?: number;
  /** In milliseconds. */
  duration?: number;
}

interface Notice extends Required<NoticeOptions> {
  id: number;
  text: string;
}

const edgeOffset = 50;

const notices = liveValue<readonly Notice[]>([]);
/** Mounted providers, the uppermost last. */
const hosts = liveValue<readonly object[]>([]);
let lastId = 0;

/** Shows a short text over everything for a moment. Without a provider it waits for the first one. */
export function showNotice(
  text: string,
  { placement = 'center', marginTop = edgeOffset, duration = 2000 }: NoticeOptions = {},
): void {
  const notice: Notice = { id: ++lastId, text, placement, marginTop, duration };
  // The same text again replaces its first showing instead of standing there twice.
  notices.set([...notices.get().filter((shown) => shown.text !== text), notice]);
}

export function hideNotices(): void {
  notices.set([]);
}

/**
 * The place where notices and alerts appear: one in the root, and one inside each modal window, which would cover the
 * root's. The provider mounted last shows them.
 */
export function NoticeProvider({ children }: { children?: ReactNode }) {
  const [host] = useState(() => ({}));
  const isUppermost = useLiveValue(hosts).at(-1) === host;

  useEffect(() => {
    hosts.set([...hosts.get(), host]);
    return () => hosts.set(hosts.get().filter((other) => other !== host));
  }, [host]);

  return (
    <>
      {children}
      {isUppermost && <NoticeLayer />}
      {isUppermost && <AlertDialog />}
    </>
  );
}

function NoticeLayer() {
  const shown = useLiveValue(notices);
  return (
    <View style={styles.layer} role="status" accessibilityLiveRegion="polite">
      {(['top', 'center', 'bottom'] as const).map((placement) => (
        <View key={placement} style={[styles.place, places[placement]]}>
          {shown
            .filter((notice) => notice.placement === placement)
            .map((notice) => (
              <NoticeBox key={notice.id} notice={notice} />
            ))}
        </View>
      ))}
    </View>
  );
}

function NoticeBox({ notice }: { notice: Notice }) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 150, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [opacity]);

  useEffect(() => {
    // iOS knows no live regions.
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(notice.text);
    const timer = setTimeout(() => notices.set(notices.get().filter((other) => other !== notice)), notice.duration);
    return () => clearTimeout(timer);
  }, [notice]);

  return (
    <Animated.View style={[styles.box, { opacity }, notice.placement === 'top' && { marginTop: notice.marginTop }]}>
      <Text style={styles.text}>{notice.text}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, pointerEvents: 'none' },
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', paddingHorizontal: 24, gap: 8 },
  box: { maxWidth: 400, paddingHorizontal: 16, paddingVertical: 12, borderRadius: 8, backgroundColor: '#2B3038F2' },
  text: { color: '#FFFFFF', fontSize: 14, lineHeight: 20, textAlign: 'center' },
});

const places = StyleSheet.create({
  top: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end', paddingBottom: edgeOffset },
});
