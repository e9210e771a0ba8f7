import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { getSizeFromStyle } from '@/components/forms/getSizeFromStyle';
import { ink } from '@/theme/ink';
import { APP } from './APP';

export interface GaugeProps {
  /** Its width and height are those of the gauge, which otherwise fills its parent. */
  style?: StyleProp<ViewStyle>;
  /** In percent. */
  value?: number;
}

/** Of a whole turn, 100 of these 144 parts are the arc. */
const WHOLE_TURN = 144;
const place = { center: ['50%', '55%'], radius: '180%' };
const arrow = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 15 15"><path fill="${ink.violet}" d="M7.5 1 13 13H2z"/></svg>`;
const hidden = { show: false };

function gaugeOption(value: number) {
  const arc = { type: 'bar', coordinateSystem: 'polar', roundCap: true, barGap: '-100%', label: hidden };
  return {
    angleAxis: { show: false, type: 'value', max: WHOLE_TURN, startAngle: 215 },
    radiusAxis: { show: false, type: 'category' },
    polar: place,
    barMaxWidth: 5,
    series: [
      { ...arc, z: 3, data: [{ value, itemStyle: { color: ink.violet } }] },
      {
        ...arc,
        z: 1,
        data: [{ value: 100, itemStyle: { color: '#fcfcfe', shadowColor: 'rgba(50, 50, 50, 0.1)', shadowBlur: 10 } }],
      },
      {
        type: 'gauge',
        ...place,
        startAngle: 215,
        endAngle: -35,
        z: 5,
        axisLine: hidden,
        splitLine: hidden,
        axisTick: hidden,
        axisLabel: hidden,
        detail: hidden,
        pointer: {
          icon: `image://data:image/svg+xml;base64,${btoa(arrow)}`,
          width: 15,
          length: 15,
          offsetCenter: [0, '-43%'],
        },
        data: [{ value }],
      },
    ],
  };
}

/** A share as an open arc with a pointer. */
export function SemicircleGauge({ style, value = 0 }: GaugeProps) {
  const { width = '100%', height = '100%' } = getSizeFromStyle(style);
  return <APP option={useMemo(() => gaugeOption(value), [value])} width={width} height={height} />;
}
