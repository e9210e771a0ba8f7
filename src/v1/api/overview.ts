import type { IdV1 } from '@/core/navigation/params/v1/records';
import { get } from './request';
import type { ChartMeasureV1 } from './station';

/** All stations of the user in one sum. Powers and energies come in a fitting unit, what was spared in kilogrammes. */
export interface RunningOverviewV1 {
  currentPower?: IdV1 | null;
  currentPowerUnit?: string | null;
  dayPower?: IdV1 | null;
  dayPowerUnit?: string | null;
  totalPower?: IdV1 | null;
  totalPowerUnit?: string | null;
  runningStationCount?: number | null;
  downStationCount?: number | null;
  offlineStationCount?: number | null;
  plantTrees?: IdV1 | null;
  carbonDioxideReduction?: IdV1 | null;
  saveCoal?: IdV1 | null;
}

export interface OverviewCurveV1 {
  config?: ChartMeasureV1[] | null;
  /** `date` is the number of the day, month or year. */
  curve?: (Record<string, IdV1 | null> & { date: IdV1 })[] | null;
}

/** Takes what a kWh earns. */
export const getRunningOverview = (params: { income?: IdV1 }) =>
  get<RunningOverviewV1 | null>({ url: '/sys/basePowerStationInfo/getRunningOverview', params });

/** The energies of a month by day (1), of a year by month (2) or of all years (3). */
export const getOverviewCurve = (params: { date: string; durationType: number }) =>
  get<OverviewCurveV1 | null>({ url: '/sys/basePowerStationInfo/getOverviewCurve', params });
