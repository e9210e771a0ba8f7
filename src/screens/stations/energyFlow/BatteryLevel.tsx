import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BatteryBar } from '@/components/energyFlow/BatteryBar';
import { batteryColor, onBatteryColor } from '@/components/energyFlow/energyColors';
import { BoltPicture } from '../pictures/BoltPicture';
import { isCharging } from './flowRules';

const looks = {
  small: { top: 7, width: 28, height: 17.5, unknownWidth: 23.2, leastShown: 5, radius: 3, fontSize: 12, bolt: 8 },
  big: { top: 14.5, width: 60, height: 34.5, unknownWidth: 48, leastShown: 7, radius: 6, fontSize: 22, bolt: 12 },
};

interface BatteryLevelProps {
  size: keyof typeof looks;
  soc: number | null;
  /** Whether the charge is known well enough to be told. */
  showSOC: boolean;
  power: number | null;
  /** The battery drawing. */
  children: ReactNode;
}

/** A battery with its charge: a bar, its percentage and the sign for charging. */
export function BatteryLevel({ size, soc, showSOC, power, children }: BatteryLevelProps) {
  const { top, width, height, unknownWidth, leastShown, radius, fontSize, bolt } = looks[size];
  const shown = showSOC ? soc : null;
  const rightRadius = shown !== null && shown >= 97 ? radius : 0;
  return (
    <View>
      {children}
      <View style={[styles.level, { top, width: width + 4, height }]}>
        <BatteryBar
          width={width}
          height={height}
          soc={shown}
          unknownWidth={unknownWidth}
          leastShown={leastShown}
          colors={batteryColor()}
          style={[
            styles.bar,
            {
              borderTopLeftRadius: radius,
              borderBottomLeftRadius: radius,
              borderTopRightRadius: rightRadius,
              borderBottomRightRadius: rightRadius,
            },
          ]}
        />
        {shown !== null && (
          <Text allowFontScaling={false} style={[styles.digits, { fontSize, lineHeight: height }]}>
            {Math.round(shown)}
          </Text>
        )}
        {isCharging(power, soc) && (
          // In a browser a bare drawing would lie behind the bar.
          <View>
            <BoltPicture width={bolt} color={onBatteryColor()} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  level: {
    position: 'absolute',
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 1,
  },
  bar: { position: 'absolute', left: 0.4, top: 0 },
  digits: { color: onBatteryColor(), fontWeight: 'bold', fontVariant: ['tabular-nums'] },
});
