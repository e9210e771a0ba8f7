import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import type { AdvancedDynamicSetting } from '@/api/types';
import { ink } from '@/theme/ink';
import { mix } from '@/theme/pictures/shades';

type Rule = NonNullable<AdvancedDynamicSetting['ctrlType']>;

/** A day's prices, as the heights of bars. */
const prices = [20, 15, 12, 18, 34, 48, 40, 28, 24, 36, 54, 46, 30, 22];
const FLOOR = 76;
const [high, low] = [38, 20];
const colors = { high: ink.error, low: ink.good, normal: ink.weak };
const levelOf = (price: number) => (price > high ? 'high' : price < low ? 'low' : 'normal');

/** What marks each rule: prices of one's own, shares of the day's range, or numbers of hours. */
const marks = {
  FIXED: (
    <G fill={ink.paper} strokeWidth={2}>
      <Circle cx={12} cy={FLOOR - high} r={5} stroke={colors.high} />
      <Circle cx={12} cy={FLOOR - low} r={5} stroke={colors.low} />
    </G>
  ),
  PERCENTAGE: (
    <G stroke={ink.weak} strokeWidth={1.5} strokeLinecap="round">
      <Path d={`M12 ${FLOOR - 54}V${FLOOR - 12}M8 ${FLOOR - 54}H16M8 ${FLOOR - 12}H16`} />
      <Path d={`M9 ${FLOOR - high}H15`} stroke={colors.high} strokeWidth={3} />
      <Path d={`M9 ${FLOOR - low}H15`} stroke={colors.low} strokeWidth={3} />
    </G>
  ),
  TIME_RANGE: (
    <G strokeWidth={3} strokeLinecap="round">
      <Path d={`M61 ${FLOOR + 6}H74M101 ${FLOOR + 6}H114`} stroke={colors.high} />
      <Path d={`M29 ${FLOOR + 6}H50`} stroke={colors.low} />
    </G>
  ),
} satisfies Record<Rule, unknown>;

/** How a trigger rule parts the prices of a day into high, normal and low ones. */
export const StrategyPicture = ({ rule }: { rule: Rule }) => (
  <Svg width={140} height={88} viewBox="0 0 140 88" fill="none" aria-hidden>
    {prices.map((price, hour) => (
      <Rect
        // biome-ignore lint/suspicious/noArrayIndexKey: the hours of a drawing
        key={hour}
        x={20 + hour * 8}
        y={FLOOR - price}
        width={7}
        height={price}
        fill={mix(colors[levelOf(price)], ink.paper, 0.6)}
      />
    ))}
    {rule !== 'TIME_RANGE' && (
      <G strokeWidth={1.5} strokeDasharray={[4, 3]}>
        <Path d={`M18 ${FLOOR - high}H134`} stroke={colors.high} />
        <Path d={`M18 ${FLOOR - low}H134`} stroke={colors.low} />
      </G>
    )}
    {marks[rule]}
  </Svg>
);
