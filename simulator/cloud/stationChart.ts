/*
 * Describes the curves and bars of a station's charts and picks the set that fits the range.
 * stationChart leaves out the battery series where there is no battery, then gives a day's powers
 * to dayChart and any longer range's energies to energyChart.
 */
import type { Energies, Moment } from '../plant/EnergyModel';
import type { Station } from '../plant/Station';
import type { Caption } from './captions';
import { dayChart, energyChart, type Series } from './historyChart';

/**
 * The unit is given for each line, because SOC is a percentage and not a power.
 */
const line = (key: Caption, unit: string, value: Series<Moment>['value']): Series<Moment> => ({
  key,
  text: key,
  unit,
  value,
});
const bar = (key: Caption, value: (energies: Energies) => number): Series<Energies> => ({
  key,
  text: key,
  unit: 'kWh',
  // The inner value is the parameter, which reads Wh; 2500 becomes 2.5 kWh.
  value: (energies) => value(energies) / 1000,
});

const dayLines: Series<Moment>[] = [
  line('PV_POWER', 'kW', ({ pv }) => pv / 1000),
  line('METER_POWER', 'kW', ({ grid }) => grid / 1000),
  line('BATTERY_POWER', 'kW', ({ battery }) => battery / 1000),
  line('LOAD_POWER', 'kW', ({ use }) => use / 1000),
  line('SOC', '%', ({ soc }) => soc),
];
const energyBars: Series<Energies>[] = [
  bar('PV_GENERATOR_ELECTRICITY', ({ production }) => production),
  bar('BATTERY_CHARGE_ELECTRICITY', ({ charged }) => charged),
  bar('BATTERY_DISCHARGE_ELECTRICITY', ({ discharged }) => discharged),
  bar('BUY_ELECTRICITY', ({ imported }) => imported),
  bar('SELL_ELECTRICITY', ({ exported }) => exported),
  bar('USE_ELECTRICITY', ({ use }) => use),
];

/** A day's powers, or the energies of a month's days, a year's months or all years. */
export function stationChart(station: Station, date: string, dateType: string, language: unknown) {
  const hasBattery = !!station.facts.form.batteryCapacity;
  // Generic, so that one filter serves both tables. SOC needs its own test, as its key does not
  // begin with BATTERY.
  const known = <Source>(all: Series<Source>[]) =>
    hasBattery ? all : all.filter(({ key }) => !key.startsWith('BATTERY') && key !== 'SOC');
  // Taken from the first storage inverter and undefined without one; only the day chart receives
  // it.
  const plan = station.inverters.find(({ kind }) => kind === 'STORAGE_INVERTER')?.plan;
  return dateType === 'DAY'
    ? dayChart(station, known(dayLines), { date, language, plan })
    : energyChart(station, known(energyBars), { date, dateType, language });
}
