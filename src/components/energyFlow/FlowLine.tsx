import { memo, useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedProps,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import type { FlowLineProps } from './FlowLine.types';
import { dashPattern, disabledColor, flowRun, lineWidth, RUN_MS, trackOpacity } from './flowDash';

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** A line of an energy-flow diagram, along which a dash runs as the energy does. */
export const FlowLine = memo(function FlowLine(props: FlowLineProps) {
  const { width, height, path, length, direction, color, trackColor = color, disabled = false, roundTrack } = props;
  const isStill = useReducedMotion();
  const offset = useSharedValue(0);
  const dashProps = useAnimatedProps(() => ({ strokeDashoffset: offset.value }));

  useEffect(() => {
    const { from, to } = flowRun(isStill ? '' : direction, length, offset.value);
    cancelAnimation(offset);
    offset.value = from;
    if (to !== from) offset.value = withRepeat(withTiming(to, { duration: RUN_MS, easing: Easing.linear }), -1);
  }, [direction, length, isStill, offset]);

  const track = { d: path, strokeWidth: lineWidth, strokeLinecap: roundTrack ? 'round' : 'butt' } as const;
  return (
    <Svg width={width} height={height} fill="none" aria-hidden>
      {disabled ? (
        <Path {...track} stroke={disabledColor} />
      ) : (
        <Path {...track} stroke={trackColor} strokeOpacity={trackOpacity} />
      )}
      {!disabled && direction !== 'stop' && (
        <AnimatedPath
          d={path}
          stroke={color}
          strokeWidth={lineWidth}
          strokeLinecap="round"
          strokeDasharray={dashPattern(length)}
          animatedProps={dashProps}
        />
      )}
    </Svg>
  );
});
