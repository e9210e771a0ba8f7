import { useMemo } from 'react';
import { getSizeFromStyle } from '@/components/forms/getSizeFromStyle';
import { ink } from '@/theme/ink';
import { APP } from './APP';
import type { GaugeProps } from './SemicircleGauge';

const hidden = { show: false };
/** A whole turn from the top. */
const ring = {
  type: 'gauge',
  radius: '90%',
  startAngle: 90,
  endAngle: -270,
  splitLine: hidden,
  axisLabel: hidden,
  pointer: hidden,
  detail: hidden,
};

const ringOption = (value: number) => ({
  series: [
    {
      ...ring,
      name: 'Pressure',
      progress: { show: true },
      axisLine: { show: true, lineStyle: { shadowColor: 'rgba(50, 50, 50, 0.1)', shadowBlur: 10 } },
      axisTick: hidden,
      data: [{ value }],
    },
    {
      ...ring,
      z: 5,
      axisLine: hidden,
      axisTick: { splitNumber: 10, length: 10, distance: -10, lineStyle: { color: ink.paper, width: 1.5 } },
      data: [{ value }],
    },
  ],
});

/** A share as a ring cut into small parts. */
export function RingGauge({ style, value = 0 }: GaugeProps) {
  const { width = '100%', height = '100%' } = getSizeFromStyle(style);
  return <APP option={useMemo(() => ringOption(value), [value])} width={width} height={height} />;
}
