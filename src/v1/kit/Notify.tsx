import { useState } from 'react';
import { Animated, ScrollView, Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Icon } from '@/components/icons/Icon';
import { useLoop } from '@/components/kit/useLoop';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { useReducedMotion } from '@/platform/reducedMotion';
import { themeV1 } from '../brand/themeV1';

interface NotifyProps {
  text: string;
  /** How long the whole text takes to pass, in milliseconds. */
  duration: number;
  /** The owner takes the notice away. */
  onClose: () => void;
}

/** Between the end of the text and its next beginning. */
const GAP = 48;

/** A warning above a legacy page: one line, which moves on where it is too long. */
export function Notify({ text, duration, onClose }: NotifyProps) {
  const { t } = useI18nFormat();
  const isStill = useReducedMotion();
  const progress = useLoop(duration);
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const isLong = length > room;
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, isLong ? -length - GAP : 0] });

  return (
    <View role="alert" style={styles.strip}>
      <Icon name="icon-notice" size={20} color={themeV1.fontPrimary} />
      {isStill ? (
        <Text style={[styles.text, styles.window]}>{text}</Text>
      ) : (
        <ScrollView
          horizontal
          scrollEnabled={false}
          showsHorizontalScrollIndicator={false}
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
          style={styles.window}
        >
          <Animated.View style={[styles.line, { transform: [{ translateX }] }]}>
            <Text onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)} style={styles.text}>
              {text}
            </Text>
            {isLong && (
              <Text aria-hidden style={styles.text}>
                {text}
              </Text>
            )}
          </Animated.View>
        </ScrollView>
      )}
      <CustomIcon
        name="icon_app_close_16"
        size={16}
        color={themeV1.fontPrimary}
        aria-label={t('message.close')}
        onPress={onClose}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: themeV1.statusColor4,
  },
  window: { flex: 1 },
  line: { flexDirection: 'row', gap: GAP },
  text: { fontSize: 13, lineHeight: 18, color: themeV1.fontPrimary },
});
