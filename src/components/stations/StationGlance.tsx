import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { WIcon } from '@/components/icons/WIcon';
import { useAccent } from '@/components/kit/accent';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { FigureCard } from './FigureCard';

interface StationGlanceProps {
  /** The weather service's code; without one the weather has no picture. */
  weatherIcon?: string | null;
  weather: string;
  date: string;
  /** With its unit. */
  power: string;
  state: string;
  stateColor?: string;
  /** The sign of the state. */
  stateSign?: ReactNode;
  figures: readonly { icon: CustomIconName; text: string }[];
  address: string;
}

/** A station at a glance: weather, power, state, a few figures and the address. */
export function StationGlance({ weatherIcon, stateColor, figures, ...texts }: StationGlanceProps) {
  const { buttonColor } = useAccent();
  return (
    <FigureCard>
      <View style={styles.rows}>
        <View style={styles.row}>
          {weatherIcon ? <WIcon name={`qi-${weatherIcon}`} size={16} color={buttonColor} /> : null}
          <Text style={[styles.text, styles.wide]}>{texts.weather}</Text>
          <Text style={styles.text}>{texts.date}</Text>
        </View>
        <View style={styles.row}>
          <Text style={[styles.power, styles.wide]}>{texts.power}</Text>
          {texts.stateSign}
          <Text style={[styles.text, stateColor !== undefined && { color: stateColor }]}>{texts.state}</Text>
        </View>
        <View style={[styles.row, styles.figures]}>
          {figures.map(({ icon, text }) => (
            <View key={icon} style={styles.row}>
              <CustomIcon name={icon} size={16} color={buttonColor} />
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </View>
        <View style={styles.row}>
          <CustomIcon name="icon_app_location_16" size={16} color={buttonColor} />
          <Text selectable numberOfLines={2} style={[styles.text, styles.wide]}>
            {texts.address}
          </Text>
        </View>
      </View>
    </FigureCard>
  );
}

const styles = myStyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  figures: { flexWrap: 'wrap', columnGap: 16 },
  wide: { flex: 1 },
  text: { fontSize: 12, lineHeight: 18, color: ink.normal, fontVariant: ['tabular-nums'] },
  power: { fontSize: 28, lineHeight: 34, fontWeight: 'bold', color: ink.strong, fontVariant: ['tabular-nums'] },
});
