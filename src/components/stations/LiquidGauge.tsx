import { useMemo } from 'react';
import { Text, View } from 'react-native';
import { useAccent } from '@/components/kit/accent';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Animation } from '@/platform/Animation';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { FillRing } from '@/theme/pictures/FillRing';
import { fillAnimation } from '@/theme/pictures/fillAnimation';

interface LiquidGaugeProps {
  value: unknown;
  /** What the value is, and its unit. */
  text?: [label: string, unit: string];
}

/** A value in a disc of moving water, which is there for its looks: its height tells nothing. */
export function LiquidGauge({ value, text: [label, unit] = ['', ''] }: LiquidGaugeProps) {
  const isOnOwnLine = useI18nFormat().i18n.language === 'hu';
  const { buttonColor, linkColor } = useAccent();
  const water = useMemo(() => fillAnimation(linkColor), [linkColor]);
  return (
    <View style={styles.gauge}>
      <View style={styles.ground} />
      <Animation source={water} loop autoPlay style={styles.water} />
      <View style={styles.ring}>
        <FillRing color={buttonColor} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.value}>
          <NumberFormatter value={value} />
        </Text>
        <Text numberOfLines={2} style={styles.label}>
          {label}
          {isOnOwnLine ? '\n' : ' '}
          {unit}
        </Text>
      </View>
    </View>
  );
}

const { circleBg, circleTextShadow } = appTheme.liquid;

const styles = myStyleSheet.create({
  gauge: { width: 160, height: 160, alignSelf: 'center', marginBottom: 24 },
  ground: {
    position: 'absolute',
    top: 15,
    left: 15,
    width: 130,
    height: 130,
    borderRadius: 65,
    backgroundColor: circleBg,
  },
  water: { position: 'absolute', top: -5, left: -5, width: 170, height: 170 },
  ring: { position: 'absolute' },
  texts: {
    position: 'absolute',
    top: 15,
    left: 15,
    width: 130,
    height: 130,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
  },
  value: {
    fontSize: 24,
    lineHeight: 28,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: ink.paper,
    textShadowColor: circleTextShadow,
    textShadowOffset: { width: 1, height: 1 },
    textShadowRadius: 4,
  },
  label: { fontSize: 10, lineHeight: 18, color: ink.paper, textAlign: 'center' },
});
