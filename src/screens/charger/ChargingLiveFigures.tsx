import { Text, View } from 'react-native';
import type { ChargerBaseInfo } from '@/api/deviceApi';
import { NumberFormatter } from '@/components/kit/NumberFormatter';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

interface Figure {
  caption: TextKey;
  parts: readonly { value: unknown; unit: string }[];
  isSmall?: boolean;
}

/** How far the present charge has come. */
export function ChargingLiveFigures({ record }: { record: Partial<ChargerBaseInfo> }) {
  const { t } = useI18nFormat();
  const { cpCurrentCharge, cpCurrentChargeTime: minutes, cpChargerOutputPTotal } = record;
  const isTimed = Number.isFinite(minutes);
  const figures: Figure[] = [
    { caption: 'device.charging.CPCurrentCharge', parts: [{ value: cpCurrentCharge, unit: 'kWh' }] },
    {
      caption: 'device.charging.CPCurrentChargeTime',
      parts: isTimed
        ? [
            { value: Math.floor(minutes! / 60), unit: 'hr' },
            { value: minutes! % 60, unit: 'min' },
          ]
        : [{ value: null, unit: '' }],
    },
    { caption: 'inverter.pv_kW', parts: [{ value: cpChargerOutputPTotal, unit: 'kW' }], isSmall: true },
  ];

  return (
    <View style={styles.figures}>
      {figures.map(({ caption, parts, isSmall }) => (
        <View key={caption}>
          <Text style={[styles.value, isSmall && styles.smallValue]}>
            {parts.map(({ value, unit }, place) => (
              <Text key={unit}>
                {place > 0 && ' '}
                <NumberFormatter value={value} />
                <Text style={styles.unit}> {unit}</Text>
              </Text>
            ))}
          </Text>
          <Text style={styles.caption}>{t(caption)}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = myStyleSheet.create({
  figures: { flex: 1, gap: 16 },
  value: {
    fontSize: 24,
    lineHeight: 32,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    textAlign: 'right',
    color: appTheme.buttonColor,
  },
  smallValue: { fontSize: 18, lineHeight: 24, color: ink.normal },
  unit: { fontSize: 12, fontWeight: 'normal' },
  caption: { fontSize: 12, lineHeight: 16, textAlign: 'right', color: ink.hint },
});
