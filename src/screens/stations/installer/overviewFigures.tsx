import { View } from 'react-native';
import type { DistributorStatistics } from '@/api/overviewApi';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import type { OverviewStatItem } from '@/components/stations/OverviewStatsCard';
import { StationsSign } from '@/components/stations/StationsSign';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import appTheme from '@/theme/appTheme';
import { setUnitConversion, setValueConversion } from './unitConversion';

type Totals = DistributorStatistics['baseRespVO'];

const Produced = ({ name }: { name: CustomIconName }) => (
  <View style={styles.disc}>
    <CustomIcon name={name} size={41} color={appTheme.buttonColor} />
  </View>
);

const glyphColor = appTheme.primaryColor ?? appTheme.buttonColor;

const Glyph = ({ name }: { name: CustomIconName }) => <CustomIcon name={name} size={40} color={glyphColor} />;

/** How much all stations produced. These amounts can be long: they are shown in thousands, millions and so on. */
export function productionFigures(totals: Partial<Totals>): OverviewStatItem[] {
  const item = (icon: CustomIconName, text: TextKey, value: keyof Totals, unit: keyof Totals): OverviewStatItem => {
    const scaledUnit = `${setUnitConversion(totals[value])}${totals[unit] ?? ''}`.trim();
    return {
      icon: <Produced name={icon} />,
      text,
      value: setValueConversion(totals[value]),
      unit: scaledUnit && `(${scaledUnit})`,
    };
  };
  return [
    item('icon_app_overview-day_441', 'device.todayGe', 'todayGeCapacityStr', 'todayGeCapacityUnit'),
    item('icon_app_overview-month_441', 'overview.monthGeCapacity', 'monthGeCapacityStr', 'monthGeCapacityUnit'),
    item('icon_app_overview-total_441', 'inverter.totalGeKwh', 'totalGeCapacityStr', 'totalGeCapacityUnit'),
  ];
}

const asSent =
  (totals: Partial<Totals>) =>
  (icon: CustomIconName, text: TextKey, value: keyof Totals, unit?: keyof Totals): OverviewStatItem => ({
    icon: <Glyph name={icon} />,
    text,
    value: totals[value],
    unit: unit && totals[unit] ? `(${totals[unit]})` : '',
  });

/** How much there is, and how many stations are in which state. */
export function stationFigures(
  totals: Partial<Totals>,
  { onlineStations, offlineStations, faultStations }: Partial<DistributorStatistics['alarms']>,
): OverviewStatItem[] {
  const item = asSent(totals);
  return [
    item('icon_app_dash-board_401', 'overview.systemCapacity', 'systemCapacityStr', 'systemCapacityUnit'),
    item('icon_app_battery_40', 'overview.batteryCapacity', 'batteryCapacityStr', 'batteryCapacityUnit'),
    item('icon_app_power-station_40', 'overview.stationCnt', 'stationCnt', 'stationCountUnit'),
    {
      icon: <StationsSign status="ONLINE" color={glyphColor} />,
      text: 'overview.onlineStations',
      value: onlineStations,
      unit: '',
    },
    {
      icon: <StationsSign status="OFFLINE" color={glyphColor} />,
      text: 'overview.offlineStations',
      value: offlineStations,
      unit: '',
    },
    {
      icon: <StationsSign status="FAULT" color={glyphColor} />,
      text: 'overview.faultStations',
      value: faultStations,
      unit: '',
    },
  ];
}

/** What all stations have spared the air. */
export function contributionFigures(totals: Partial<Totals>): OverviewStatItem[] {
  const item = asSent(totals);
  return [
    item('icon_app_co2-icon_40', 'overView.CO2Reduction', 'co2ReductionStr', 'co2Unit'),
    item('icon_app_tree-icon_40', 'overview.treeEquals', 'treeEqualsStr'),
    item('icon_app_coal-icon_40', 'overview.coalReduction', 'coalReductionStr', 'coalReductionUnit'),
  ];
}

const styles = myStyleSheet.create({
  disc: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: getColorWithOpacity(appTheme.buttonColor, 0.1),
  },
});
