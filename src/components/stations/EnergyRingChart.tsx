import { memo } from 'react';
import Svg, { Circle } from 'react-native-svg';
import { ink } from '@/theme/ink';
import { ringShares } from './ringShares';

const SIZE = 120;
const WIDTH = 9.6;
const GAP = 2;
const radius = (SIZE - WIDTH) / 2;
const length = 2 * Math.PI * radius;

interface EnergyRingChartProps {
  /** Values are percentages. */
  options: { value: unknown; color: string }[];
}

/** Shares as a ring, clockwise from the top; a faint one when there are none. */
export const EnergyRingChart = memo(function EnergyRingChart({ options }: EnergyRingChartProps) {
  const shares = ringShares(options.map(({ value }) => value));
  const ring = { cx: SIZE / 2, cy: SIZE / 2, r: radius, strokeWidth: WIDTH };
  let start = 0;
  return (
    <Svg width={SIZE} height={SIZE} fill="none" aria-hidden style={{ transform: [{ rotate: '-90deg' }] }}>
      {shares ? (
        shares.map((share, i) => {
          const offset = -start * length;
          start += share;
          const drawn = share === 1 ? length : Math.max(0, share * length - GAP);
          return (
            drawn > 0 && (
              <Circle
                key={options[i].color}
                {...ring}
                stroke={options[i].color}
                strokeDasharray={[drawn, length - drawn]}
                strokeDashoffset={offset}
              />
            )
          );
        })
      ) : (
        <Circle {...ring} stroke={`${ink.violet}1A`} />
      )}
    </Svg>
  );
});
