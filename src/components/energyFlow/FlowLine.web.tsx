import { memo, useEffect, useRef } from 'react';
import type { FlowLineProps } from './FlowLine.types';
import { dashPattern, disabledColor, flowRun, lineWidth, RUN_MS, trackOpacity } from './flowDash';

const asksForLessMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** A line of an energy-flow diagram, along which a dash runs as the energy does. */
export const FlowLine = memo(function FlowLine(props: FlowLineProps) {
  const { width, height, path, length, direction, color, trackColor = color, disabled = false, roundTrack } = props;
  const dash = useRef<SVGPathElement>(null);
  const reached = useRef(0);

  useEffect(() => {
    const element = dash.current;
    if (!element || asksForLessMotion()) return;
    const { from, to } = flowRun(direction, length, reached.current);
    const run = element.animate([{ strokeDashoffset: from }, { strokeDashoffset: to }], {
      duration: RUN_MS,
      iterations: Number.POSITIVE_INFINITY,
    });
    return () => {
      reached.current = Number.parseFloat(getComputedStyle(element).strokeDashoffset) || 0;
      run.cancel();
    };
  }, [direction, length]);

  const track = { d: path, strokeWidth: lineWidth, strokeLinecap: roundTrack ? 'round' : 'butt' } as const;
  return (
    <svg width={width} height={height} fill="none" aria-hidden style={{ display: 'block' }}>
      {disabled ? (
        <path {...track} stroke={disabledColor} />
      ) : (
        <path {...track} stroke={trackColor} strokeOpacity={trackOpacity} />
      )}
      {!disabled && direction !== 'stop' && (
        <path
          ref={dash}
          d={path}
          stroke={color}
          strokeWidth={lineWidth}
          strokeLinecap="round"
          strokeDasharray={dashPattern(length).join(' ')}
        />
      )}
    </svg>
  );
});
