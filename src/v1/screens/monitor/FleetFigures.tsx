import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { LiquidGauge } from '@/components/stations/LiquidGauge';
import { type OverviewStatItem, OverviewStatsCard } from '@/components/stations/OverviewStatsCard';
import { StationsSign } from '@/components/stations/StationsSign';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import type { TextKey } from '@/i18n/dictionary';
import type { RunningOverviewV1 } from '@/v1/api/overview';
import { themeV1 } from '@/v1/brand/themeV1';
import { narrowList } from './narrowList';

type Figure = RunningOverviewV1[keyof RunningOverviewV1];

/** Opens the list of the stations in one state. */
function openStations(status: number) {
  const { type, distributorCodes } = store.getState().monitor.filterProps.station ?? {};
  narrowList('station', { status: [status], type, distributorCodes });
  navigate('/pages/tabbar', {
    screen: '/pages/station',
    params: { screen: '/pages/station/stationMonitor', params: { stationStatus: String(status) } },
  });
}

const sign = (name: CustomIconName) => <CustomIcon name={name} size={40} color={themeV1.buttonColor} />;

const inBrackets = (unit: string | null | undefined) => (unit ? `(${unit})` : '');

/** What all stations give, and in which state they are; dashes while that is not known. */
export function FleetFigures({ figures = {} }: { figures?: RunningOverviewV1 }) {
  const { t } = useI18nFormat();
  const { dayPower, dayPowerUnit, totalPower, totalPowerUnit } = figures;
  const stations = (status: string, code: number, text: TextKey, value: Figure): OverviewStatItem => ({
    icon: <StationsSign status={status} color={themeV1.buttonColor} />,
    text,
    value,
    unit: '',
    open: () => openStations(code),
  });
  return (
    <>
      <OverviewStatsCard
        before={
          <LiquidGauge value={figures.currentPower} text={[t('currentPower'), inBrackets(figures.currentPowerUnit)]} />
        }
        data={[
          {
            icon: sign('icon_app_overview-day_44'),
            text: 'dailyGeneration',
            value: dayPower,
            unit: inBrackets(dayPowerUnit),
          },
          {
            icon: sign('icon_app_overview-total_44'),
            text: 'cumulativeGeneration',
            value: totalPower,
            unit: inBrackets(totalPowerUnit),
          },
        ]}
        showBg
      />
      <OverviewStatsCard
        data={[
          stations('ONLINE', 1, 'run', figures.runningStationCount),
          stations('FAULT', 2, 'broken', figures.downStationCount),
          stations('OFFLINE', 3, 'outline', figures.offlineStationCount),
        ]}
        valueSize={16}
      />
    </>
  );
}
