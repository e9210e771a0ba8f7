import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg';
import { useAccent } from '@/components/kit/accent';
import { ink } from '@/theme/ink';

/** Each phase with its colour and how high its line runs; the last one has no current transformer. */
const lines = [
  { name: 'L1', color: '#8A5A35', y: 40 },
  { name: 'L2', color: '#2B2B2B', y: 66 },
  { name: 'L3', color: '#8E8E93', y: 92 },
  { name: 'N', color: '#3F7FD0', y: 118 },
];

/** How a meter measures between the inverter and the grid: one transformer around each phase, and a cable to the inverter. */
export function MeterWiringPicture() {
  const { buttonColor } = useAccent();
  return (
    <Svg aria-hidden width="100%" height={210} viewBox="0 0 320 210" fill="none">
      {lines.map(({ name, color, y }) => (
        <G key={name}>
          <Path d={`M72 ${y}H258`} stroke={color} strokeWidth={3} />
          <Text x={84} y={y - 5} fontSize={11} fill={ink.normal}>
            {name}
          </Text>
        </G>
      ))}
      {lines.slice(0, 3).map(({ name, y }, place) => {
        const x = 210 - place * 30;
        return (
          <G key={name}>
            <Path d={`M${x} ${y + 8}V152`} stroke={ink.weak} strokeWidth={1.5} strokeDasharray={[4, 3]} />
            <Circle cx={x} cy={y} r={8} fill={ink.paper} fillOpacity={0.6} stroke={buttonColor} strokeWidth={3} />
          </G>
        );
      })}
      <Path d="M40 138V176H140" stroke={buttonColor} strokeWidth={2} />
      <Rect x={8} y={20} width={64} height={118} rx={8} fill={ink.field} stroke={ink.disabled} />
      <Rect x={22} y={36} width={36} height={22} rx={3} fill={buttonColor} opacity={0.25} />
      <Path d="M24 96c5-12 11-12 16 0s11 12 16 0" stroke={buttonColor} strokeWidth={3} strokeLinecap="round" />
      <Rect x={140} y={152} width={80} height={48} rx={8} fill={ink.field} stroke={ink.disabled} />
      <Rect x={154} y={163} width={52} height={16} rx={3} fill={buttonColor} opacity={0.25} />
      <Path d="M162 190h36" stroke={ink.disabled} strokeWidth={3} strokeLinecap="round" />
      <Path
        d="M285 22l-22 116M285 22l22 116M272 92l31 24M298 92l-31 24M276 68h18M258 46h54M264 46l21-14 21 14"
        stroke={ink.normal}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
