import { memo } from 'react';
import type { CustomIconName } from '@/components/icons/CustomIcon';
import { StationGlance } from '@/components/stations/StationGlance';
import { StationStatePicture } from '@/components/stations/StationStatePicture';
import { stationStates } from '@/components/stations/stationStates';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { TextKey } from '@/i18n/dictionary';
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
    <StationGlance
      weatherIcon={weatherIcon}
      weather={weather}
      date={date}
      power={`${info.currentPower ?? '--'} ${info.currentPowerUnit ?? ''}`}
      state={stateText ? t(stateText) : '--'}
      stateColor={state?.color}
      stateSign={state && <StationStatePicture status={status} />}
      figures={capacities.map(({ icon, value, unit }) => ({
        icon,
        text: info[value] === '' ? `-- ${t(unit)}` : String(info[value] ?? '--'),
      }))}
      address={address}
    />
  );
});
