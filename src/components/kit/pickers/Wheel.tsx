import {
  type ReactNode,
  type Ref,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useWheelMotion } from './useWheelMotion';

export interface WheelHandle {
  /** Ends a turn at once and gives the row that is then in the middle. */
  stop: () => number;
}

interface WheelProps {
  ref?: Ref<WheelHandle>;
  /** What the wheel chooses, for screen readers. */
  label?: string;
  texts: readonly string[];
  /** The row in the middle. */
  index: number;
  /** Called when the wheel has come to rest on another row. */
  onChange: (index: number) => void;
  itemHeight: number;
  /** How many rows are seen; an odd number. */
  itemNumber: number;
  renderRow: (index: number, isSelected: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The nearest row; halfway between two it is the upper one. */
const rowAt = (offset: number, itemHeight: number): number => Math.ceil(offset / itemHeight - 0.5);

/** A wheel without looks of its own: it turns by finger, mouse and arrow keys and rests on a row. */
export function Wheel({ ref, label, texts, index, onChange, itemHeight, itemNumber, renderRow, style }: WheelProps) {
  const view = useRef<ScrollView>(null);
  const [selected, setSelected] = useState(index);
  const [startOffset] = useState({ x: 0, y: index * itemHeight });
  /** Kept beside the state because several moves may come before the next drawing. */
  const row = useRef(-1);
  const offset = useRef(startOffset.y);
  /** The row to which the wheel is turning by itself. */
  const aim = useRef<number>(undefined);

  const turnTo = (next: number, animated: boolean) => {
    aim.current = next;
    view.current?.scrollTo({ y: next * itemHeight, animated });
  };

  const select = (next: number) => {
    if (next === row.current) return;
    row.current = next;
    setSelected(next);
    onChange(next);
  };

  const stop = () => {
    const next = Math.min(Math.max(aim.current ?? rowAt(offset.current, itemHeight), 0), texts.length - 1);
    if (Math.abs(next * itemHeight - offset.current) >= 1) turnTo(next, true);
    select(next);
    return next;
  };

  const step = (rows: number) => {
    const next = row.current + rows;
    if (next < 0 || next >= texts.length) return;
    turnTo(next, true);
    select(next);
  };

  const motion = useWheelMotion(view, itemHeight, {
    onGrab: () => {
      aim.current = undefined;
    },
    onMove: (y) => {
      offset.current = y;
    },
    onStop: (y) => {
      offset.current = y;
      stop();
    },
    onStep: step,
  });

  useImperativeHandle(ref, () => ({ stop }));

  const follow = useEffectEvent((next: number) => {
    if (next === row.current) return;
    row.current = next;
    setSelected(next);
    turnTo(next, false);
  });
  useLayoutEffect(() => follow(index), [index]);

  const gap = ((itemNumber - 1) / 2) * itemHeight;
  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={texts.length - 1}
      aria-valuenow={selected}
      aria-valuetext={texts[selected]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      tabIndex={0}
      style={[{ height: itemNumber * itemHeight }, style]}
    >
      <ScrollView
        ref={view}
        contentOffset={startOffset}
        contentContainerStyle={{ paddingVertical: gap }}
        decelerationRate={0.7}
        showsVerticalScrollIndicator={false}
        pinchGestureEnabled={false}
        nestedScrollEnabled
        {...motion}
      >
        {texts.map((_, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat, and rows keep their places
          <View key={i} style={{ height: itemHeight }}>
            {renderRow(i, i === selected)}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
