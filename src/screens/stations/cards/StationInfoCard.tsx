import { memo } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { WIcon } from '@/components/icons/WIcon';
import { FigureCard } from '@/components/stations/FigureCard';
import { StationStatePicture } from '@/components/stations/StationStatePicture';
import { stationStates } from '@/components/stations/stationStates';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import type { StationHeaderInfo } from './StationHeaderInfo';

type StationInfoCardProps = Partial<StationHeaderInfo>;

/** Without a unit of its own an empty figure shows this one. */
const capacities: { icon: CustomIconName; value: keyof StationInfoCardProps; unit: TextKey }[] = [
  { icon: 'icon_app_station-photovoltaic_20', value: 'installedCapacityStr', unit: 'unit.kWp' },
  { icon: 'icon_app_production-today_20', value: 'todayGeCapacityStr', unit: 'unit.kWh' },
  { icon: 'icon_app_battery_40', value: 'batteryCapacityStr', unit: 'unit.kWh' },
];

/** A station at a glance: weather, power, state, capacities and address. */
export const StationInfoCard = memo(function StationInfoCard(info: StationInfoCardProps) {
  const { t } = useI18nFormat();
  const { weatherIcon = '100', weather = '--', date = '--', status = '--', address = '--' } = info;
  const state = status === 'PARTIALLY_OFFLINE' ? undefined : stationStates[status];
  const stateText = status === 'OFFLINE' ? 'device.offline' : state?.text;
  return (
    <FigureCard>
      <View style={styles.rows}>
        <View style={styles.row}>
          {weatherIcon ? <WIcon name={`qi-${weatherIcon}`} size={16} color={appTheme.buttonColor} /> : null}
          <Text style={[styles.text, styles.wide]}>{weather}</Text>
          <Text style={styles.text}>{date}</Text>
        </View>
        <View style={styles.row}>
          <Text style={[styles.power, styles.wide]}>
            {info.currentPower ?? '--'} {info.currentPowerUnit}
          </Text>
          {state && <StationStatePicture status={status} />}
          <Text style={[styles.text, state && { color: state.color }]}>{stateText ? t(stateText) : '--'}</Text>
        </View>
        <View style={[styles.row, styles.capacities]}>
          {capacities.map(({ icon, value, unit }) => (
            <View key={value} style={styles.row}>
              <CustomIcon name={icon} size={16} color={appTheme.buttonColor} />
              <Text style={styles.text}>{info[value] === '' ? `-- ${t(unit)}` : (info[value] ?? '--')}</Text>
            </View>
          ))}
        </View>
        <View style={styles.row}>
          <CustomIcon name="icon_app_location_16" size={16} color={appTheme.buttonColor} />
          <Text numberOfLines={2} style={[styles.text, styles.wide]}>
            {address}
          </Text>
        </View>
      </View>
    </FigureCard>
  );
});

const styles = myStyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  capacities: { flexWrap: 'wrap', columnGap: 16 },
  wide: { flex: 1 },
  text: { fontSize: 12, lineHeight: 18, color: ink.normal, fontVariant: ['tabular-nums'] },
  power: { fontSize: 28, lineHeight: 34, fontWeight: 'bold', color: ink.strong, fontVariant: ['tabular-nums'] },
});
