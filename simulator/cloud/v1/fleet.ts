/*
 * Answers three reads about all stations of an account: summed figures with counts by status, a
 * production curve, and a list of ids and names. The figures come from the same overview that the
 * current interface uses, with some texts turned into numbers. The curve takes its points from
 * partsOf, which decides which days, months or years there are to tell of, and then sums the
 * stations over each.
 */
import type { OverviewCurveV1, RunningOverviewV1 } from '@/v1/api/overview';
import { dateText, type Period, periodOf } from '../../plant/calendar';
import type { Station } from '../../plant/Station';
import type { Call, Routes } from '../router';
import { overview } from '../stationViews';
import { wordsFor } from './language';
import { statusCodes } from './statusCodes';

/**
 * Number gives NaN for a text with separators, so "1,234.5" has to lose its comma to become
 * 1234.5.
 */
const plain = (text: string) => Number(text.replaceAll(',', ''));

function runningOverview({ plant, account }: Call): RunningOverviewV1 {
  const stations = plant.stationsOf(account);
  const { baseRespVO: totals } = overview(stations);
  // Codes are compared and not statuses, so that ONLINE and PARTIALLY_OFFLINE, which share code 1,
  // both count as running.
  const count = (code: number) => stations.filter(({ status }) => statusCodes[status] === code).length;
  return {
    currentPower: totals.currentPowerStr,
    currentPowerUnit: totals.currentPowerUnit,
    dayPower: plain(totals.todayGeCapacityStr),
    dayPowerUnit: totals.todayGeCapacityUnit,
    totalPower: plain(totals.totalGeCapacityStr),
    totalPowerUnit: totals.totalGeCapacityUnit,
    runningStationCount: count(1),
    downStationCount: count(2),
    offlineStationCount: count(3),
    plantTrees: Number(totals.treeEqualsStr),
    carbonDioxideReduction: Math.round(Number(totals.co2ReductionStr) * 1000),
    saveCoal: Math.round(Number(totals.coalReductionStr) * 1000),
  };
}

/** The days of a month, the months of a year, or all years, as far as they have come. */
function partsOf(date: string, stations: readonly Station[]): { date: number; period: Period }[] {
  // Stations may differ in what day it is; the latest counts, so that no station's current day is
  // cut off.
  const today = Math.max(...stations.map((station) => station.today));
  const first = Math.min(...stations.map(({ lifetime }) => lifetime.from));
  const [firstYear, thisYear] = [first, today].map((day) => Number(dateText(day).slice(0, 4)));
  // With a date these are mere candidates: "2026-06" and 9 make "2026-06-09", "2026" and 9 make
  // "2026-09". Those that do not exist are dropped below.
  const numbers = date
    ? Array.from({ length: 31 }, (_, index) => index + 1)
    : Array.from({ length: thisYear - firstYear + 1 }, (_, index) => firstYear + index);
  return numbers.flatMap((number) => {
    const period = periodOf(date ? `${date}-${String(number).padStart(2, '0')}` : String(number));
    // "2025-02-30" is a day of March, and no year has a month 13.
    const exists = period && period.from <= today && dateText(period.from).startsWith(date);
    return exists ? { date: number, period } : [];
  });
}

function curve(call: Call): OverviewCurveV1 {
  const { plant, account, query } = call;
  const stations = plant.stationsOf(account);
  // partsOf needs at least one station, as the largest of no days is -Infinity.
  if (!stations.length) return {};
  return {
    config: [{ key: 'epv', name: wordsFor(call)('powerGeneration'), unit: 'kWh' }],
    curve: partsOf(query.date, stations).map(({ date, period }) => {
      const produced = stations.reduce((sum, station) => sum + station.energies(period).production, 0);
      // Watt-hours become kilowatt-hours as text with two decimals: 12340 gives "12.34".
      return { date, epv: (produced / 1000).toFixed(2) };
    }),
  };
}

/** Figures of many stations, and what their lists are filtered by. */
export const fleetRoutesV1: Routes = {
  read: {
    'GET /sys/basePowerStationInfo/getRunningOverview': runningOverview,
    'GET /sys/basePowerStationInfo/getOverviewCurve': curve,
    'GET /sys/basePowerStationInfo/getListByOrgId': ({ plant, account }) =>
      plant.stationsOf(account).map(({ id, facts }) => ({ id, name: facts.form.name })),
  },
};
