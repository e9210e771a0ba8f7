import type { EnergyShareV1 } from '@/v1/api/station';
import { periodOf } from '../../plant/calendar';
import type { Station } from '../../plant/Station';
import type { Call } from '../router';
import { stationChart } from '../stationChart';
import { languageOf } from './language';

/** What the current interface names otherwise. */
const keys: Record<string, string> = {
  PV_POWER: 'power',
  BATTERY_POWER: 'battery',
  METER_POWER: 'pMeter',
  LOAD_POWER: 'loadPower',
  SOC: 'SOC',
  PV_GENERATOR_ELECTRICITY: 'eTotal',
  USE_ELECTRICITY: 'eusetotal',
  SELL_ELECTRICITY: 'eselltotal',
  BUY_ELECTRICITY: 'ebuytotal',
  BATTERY_CHARGE_ELECTRICITY: 'ebatteryCharge',
  BATTERY_DISCHARGE_ELECTRICITY: 'ebatteryDischarge',
};

/** What a battery keeps is not used yet: only what it gives back counts as made and used on site. */
export function sharesOf(station: Station, date: string): EnergyShareV1 {
  const { exported, imported, use } = station.energies(periodOf(date) ?? station.lifetime);
  const kiloWattHours = (wattHours: number) => Number((wattHours / 1000).toFixed(2));
  return {
    eDayTotal: kiloWattHours(use - imported + exported),
    eUseSelf: kiloWattHours(use - imported),
    eUse: kiloWattHours(use),
    eMeterTotalSell: kiloWattHours(exported),
    eMeterTotalBuy: kiloWattHours(imported),
  };
}

function history(call: Call, station: Station, dateType: string, place: (name: string) => object) {
  const { date } = call.body;
  const { legend, legendDesc, unit, data, xaxis } = stationChart(station, date, dateType, languageOf(call));
  const order = Object.keys(keys);
  const series = legend
    .map((key, index) => ({ key, index }))
    .sort((one, other) => order.indexOf(one.key) - order.indexOf(other.key));
  return {
    config: series.map(({ key, index }) => ({ key: keys[key], name: legendDesc[index], unit: unit[index] })),
    kordConfig: null,
    visiable: ['power'],
    eRatioGraph: sharesOf(station, date),
    curve: xaxis
      .map((name, point) => ({ name, values: series.map(({ key, index }) => [keys[key], data[index][point].value]) }))
      .filter(({ values }) => values.some(([, value]) => value !== null))
      .map(({ name, values }) => ({ ...place(name), ...Object.fromEntries(values) })),
  };
}

/** The powers of a day. Its times are such that the phone that asks shows them as the station's clock did. */
export const stationCurve = (call: Call, station: Station) =>
  history(call, station, 'DAY', (time) => ({
    dateStamp: Date.parse(`${call.body.date}T${time}Z`) - call.body.timeZoneOffset * 60_000,
  }));

/** The energies of a month's days, a year's months or all years. */
export const stationTotals = (call: Call, station: Station) =>
  history(call, station, { 7: 'MONTH', 4: 'YEAR' }[String(call.body.date).length] ?? 'ALL_YEAR', (name) => ({
    date: Number(name),
  }));
