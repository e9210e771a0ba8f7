import { View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { StationGlance } from '@/components/stations/StationGlance';
import { useFetched } from '@/core/fetch/useFetched';
import { useRegularRefresh } from '@/core/fetch/useRegularRefresh';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { getWeatherNow, type StationDataV1 } from '@/v1/api/station';
import { customTimeFormatV1 } from '@/v1/core/customTimeFormatV1';
import { stationStates } from '@/v1/stations/stationCodes';

const HOUR = 3_600_000;

/** The weather at a station; nothing without its place on the map. */
function useWeather({ longitude, latitude }: StationRecordV1) {
  const location = Number(longitude) && Number(latitude) ? `${longitude},${latitude}` : null;
  const weather = useFetched(location, () => getWeatherNow({ location: location! }));
  useRegularRefresh(() => void weather.reload(), location !== null, HOUR);
  return weather.value?.now ?? {};
}

interface OverviewCardProps {
  station: StationRecordV1;
  /** What it does now; nothing while that is not known. */
  now?: StationDataV1 | null;
}

/** Weather, power, state, capacity, energies and address of a station. */
export function OverviewCard({ station, now }: OverviewCardProps) {
  const { t } = useI18nFormat();
  const { icon, temp = '--', text = '', cityName = '' } = useWeather(station);
  const { currentData, currentDataUnit = 'kW' } = now?.dataNodeMap?.inputNode ?? {};
  const { todayEnergy, todayEnergyUnit, totalEnergy, totalEnergyUnit } = now?.accumulatedData ?? {};
  const state = stationStates[now?.stationRunStatus ?? ''];

  return (
    <StationGlance
      weatherIcon={icon}
      weather={[`${temp}℃`, text, cityName].join('  ').trim()}
      date={customTimeFormatV1(Date.now(), 'day')}
      power={quantityText(currentData, currentDataUnit)}
      state={state ? t(state.name) : '--'}
      stateColor={state?.color}
      stateSign={
        state && (
          <View style={[styles.sign, { backgroundColor: state.color }]}>
            <Icon name="icon-xinhao-copy1-copy-copy-copy-copy" size={10} color={ink.paper} />
          </View>
        )
      }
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

const styles = myStyleSheet.create({
  sign: { width: 18, height: 18, alignItems: 'center', justifyContent: 'center', borderRadius: 9 },
});
