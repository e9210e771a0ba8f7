import { useEffect, useEffectEvent, useState } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, Text, View } from 'react-native';

type Placement = 'top' | 'center' | 'bottom';

export interface NoticeOptions {
  placement?: Placement;
  /** Distance from the upper edge of a notice placed at the top. */
  marginTop?: number;
  /** In milliseconds. */
  duration?: number;
}

export interface Notice extends Required<NoticeOptions> {
  id: number;
  text: string;
}

interface NoticeBoxesProps {
  notices: readonly Notice[];
  /** The time of a notice is over. */
  onEnd: (notice: Notice) => void;
}

/** The notices that are due, each in its place on the screen. */
export const NoticeBoxes = ({ notices, onEnd }: NoticeBoxesProps) =>
  (['top', 'center', 'bottom'] as const).map((placement) => (
    <View key={placement} style={[styles.place, places[placement]]}>
      {notices
        .filter((notice) => notice.placement === placement)
        .map((notice) => (
          <NoticeBox key={notice.id} notice={notice} onEnd={() => onEnd(notice)} />
        ))}
    </View>
  ));

function NoticeBox({ notice, onEnd }: { notice: Notice; onEnd: () => void }) {
  const [opacity] = useState(() => new Animated.Value(0));
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 150, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [opacity]);

  useEffect(() => {
    // iOS knows no live regions.
    if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(notice.text);
    const timer = setTimeout(() => end(), notice.duration);
    return () => clearTimeout(timer);
  }, [notice]);

  return (
    <Animated.View style={[styles.box, { opacity }, notice.placement === 'top' && { marginTop: notice.marginTop }]}>
      <Text style={styles.text}>{notice.text}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { ...StyleSheet.absoluteFill, alignItems: 'center', paddingHorizontal: 24, gap: 8 },
  box: { maxWidth: 400, paddingHorizontal: 18, paddingVertical: 12, borderRadius: 4, backgroundColor: '#333333' },
  text: { color: '#FFFFFF', fontSize: 14, lineHeight: 20, textAlign: 'center' },
});

const places = StyleSheet.create({
  top: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end', paddingBottom: 50 },
});
