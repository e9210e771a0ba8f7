import { StationGlance } from '@/components/stations/StationGlance';
import { StationStatePicture } from '@/components/stations/StationStatePicture';
import { stationStates } from '@/components/stations/stationStates';
import { useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import { getWeatherNow, type StationDataV1 } from '@/v1/api/station';
import { customTimeFormatV1 } from '@/v1/core/customTimeFormatV1';
import { stationStatesV1 } from '@/v1/stations/stationCodes';

const HOUR = 3_600_000;

/** The weather at a station; nothing without its place on the map. */
function useWeather({ longitude, latitude }: Partial<StationRecordV1>) {
  const location = Number(longitude) && Number(latitude) ? `${longitude},${latitude}` : null;
  const weather = useFetched(location, () => getWeatherNow({ location: location! }));
  useRegularRefresh(() => void weather.reload(), location !== null, HOUR);
  return weather.value?.now ?? {};
}

interface OverviewCardProps {
  station: Partial<StationRecordV1>;
  /** What it does now; nothing while that is not known. */
  now?: StationDataV1 | null;
}

/** Weather, power, state, capacity, energies and address of a station. */
export function OverviewCard({ station, now }: OverviewCardProps) {
  const { t } = useI18nFormat();
  const { icon, temp, text, cityName } = useWeather(station);
  const { currentData, currentDataUnit = 'kW' } = now?.dataNodeMap?.inputNode ?? {};
  const { todayEnergy, todayEnergyUnit, totalEnergy, totalEnergyUnit } = now?.accumulatedData ?? {};
  const state = stationStatesV1[now?.stationRunStatus ?? ''];

  return (
    <StationGlance
      weatherIcon={icon}
      weather={[quantityText(temp, '°C'), text, cityName].join('  ').trim()}
      date={customTimeFormatV1(Date.now(), 'day')}
      power={quantityText(currentData, currentDataUnit)}
      state={state ? t(state.name) : '--'}
      stateColor={state && stationStates[state.sign]?.color}
      stateSign={state && <StationStatePicture status={state.sign} />}
      figures={[
        {
          icon: 'icon_app_station-photovoltaic_20',
          text: quantityText(station.componentCapacityValue, station.componentCapacityUnit),
        },
        { icon: 'icon_app_production-today_20', text: quantityText(todayEnergy, todayEnergyUnit) },
        { icon: 'icon_app_production-total_20', text: quantityText(totalEnergy, totalEnergyUnit) },
      ]}
      address={station.approximateAddress || '--'}
    />
  );
}
