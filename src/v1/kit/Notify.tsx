import { useState } from 'react';
import { Animated, type LayoutChangeEvent, ScrollView, Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Icon } from '@/components/icons/Icon';
import { useTold } from '@/components/kit/LiveText';
import { PressArea } from '@/components/kit/PressArea';
import { useLoop } from '@/components/kit/useLoop';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { useReducedMotion } from '@/platform/reducedMotion';
import { themeV1 } from '../brand/themeV1';

interface MovingTexts {
  texts: readonly string[];
  /** How long they all take to pass, in milliseconds. */
  duration: number;
  /** From one view to the next at once, with a rest on each, instead of slowly on. */
  isStep?: boolean;
}

interface NotifyProps extends Omit<MovingTexts, 'texts'> {
  text: string | readonly string[];
  type?: keyof typeof grounds;
  /** A column shows one text after the other; in a row they pass in one line. */
  direction?: 'row' | 'column';
  onPress?: () => void;
  /** The owner takes the notice away. */
  onClose?: () => void;
}

const { statusColor4, successColor, errTipsColor, listLineColor } = themeV1;
const grounds = { warn: statusColor4, success: successColor, error: errTipsColor, default: listLineColor };

/** Between the end of a row and its next beginning. */
const GAP = 48;

/** A notice above a legacy page: one line, which moves on where there is more than fits. */
export function Notify({ text, type = 'warn', direction = 'row', onPress, onClose, ...motion }: NotifyProps) {
  const { t } = useI18nFormat();
  const isStill = useReducedMotion();
  const texts = [text].flat();
  useTold(texts.join('\n'));
  const Moving = direction === 'row' ? MovingRow : MovingColumn;
  const content = isStill ? <Text style={styles.text}>{texts.join('\n')}</Text> : <Moving texts={texts} {...motion} />;

  return (
    <View role="alert" accessibilityLiveRegion="polite" style={[styles.strip, { backgroundColor: grounds[type] }]}>
      <Icon name="icon-notice" size={20} color={themeV1.fontPrimary} />
      {onPress ? (
        <PressArea onPress={onPress} hitSlop={10} style={styles.window}>
          {content}
        </PressArea>
      ) : (
        <View style={styles.window}>{content}</View>
      )}
      {onClose && (
        <CustomIcon
          name="icon_app_close_16"
          size={16}
          color={themeV1.fontPrimary}
          aria-label={t('message.close')}
          onPress={onClose}
        />
      )}
    </View>
  );
}

function MovingRow({ texts, duration, isStep = false }: MovingTexts) {
  const progress = useLoop(duration);
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  const isLong = length > room;
  const way = isStep
    ? stepped(room && Math.ceil(length / room), room)
    : { inputRange: [0, 1], outputRange: [0, isLong ? -length - GAP : 0] };
  const line = texts.join('   ');

  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.line, { transform: [{ translateX: progress.interpolate(way) }] }]}>
        <Text onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)} style={styles.text}>
          {line}
        </Text>
        {isLong && !isStep && (
          <Text aria-hidden style={styles.text}>
            {line}
          </Text>
        )}
      </Animated.View>
    </ScrollView>
  );
}

function MovingColumn({ texts, duration, isStep = false }: MovingTexts) {
  const progress = useLoop(duration);
  const [height, setHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  const way = isStep
    ? stepped(texts.length, height)
    : { inputRange: [0, 1], outputRange: [0, texts.length > 1 ? -height * texts.length : 0] };
  // The first comes again behind the last.
  const lines = texts.length > 1 ? [...texts, texts[0]] : texts;

  return (
    <View style={[styles.column, { height }]}>
      <Animated.View style={{ transform: [{ translateY: progress.interpolate(way) }] }}>
        {lines.map((text, i) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the first text stands there twice
            key={i}
            aria-hidden={i === texts.length && i > 0}
            numberOfLines={1}
            onLayout={i ? undefined : measure}
            style={styles.text}
          >
            {text}
          </Text>
        ))}
      </Animated.View>
    </View>
  );
}

/** Rests at each of so many places while the loop goes from 0 to 1, and jumps between them. */
function stepped(count: number, size: number) {
  const places = Array.from({ length: Math.max(1, count) }, (_, i) => i);
  return {
    inputRange: places.flatMap((i) => [i / places.length, (i + 0.999) / places.length]),
    outputRange: places.flatMap((i) => [-i * size, -i * size]),
  };
}

const styles = myStyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10, paddingHorizontal: 16 },
  window: { flex: 1 },
  line: { flexDirection: 'row', gap: GAP },
  column: { minHeight: 18, overflow: 'hidden' },
  text: { fontSize: 13, lineHeight: 18, color: themeV1.fontPrimary },
});
