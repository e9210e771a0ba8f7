import { dayFrom, minutesPerDay, periodOf } from './calendar';
import type { Energies, Moment } from './EnergyModel';
import { Plant } from './Plant';
import { noise } from './random';
import { stationIds } from './seedStations';

const time = Date.parse('2026-03-14T13:07:30Z');
const plant = new Plant(time);
const stations = plant.stations.filter(({ inverters }) => inverters.length > 0);
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

describe.each(stations.map((station) => [station.facts.form.name, station] as const))('%s', (_, station) => {
  const { energy, lifetime } = station;

  it('balances at every moment, with a battery that neither sells nor buys', () => {
    const span = (lifetime.to - lifetime.from) * minutesPerDay;
    for (let sample = 0; sample < 100; sample++) {
      const moment = energy.at(lifetime.from * minutesPerDay + Math.floor(noise(sample, 1) * span * 60) / 60);
      const { pv, battery, grid, generator, otherProducer, use, soc } = moment;
      expect(pv + battery + generator + otherProducer - grid).toBe(use);
      expect(sum(moment.inverters)).toBe(pv);
      expect(moment.general + moment.charger).toBe(use);
      expect(grid).toBeLessThanOrEqual(pv);
      expect(-grid).toBeLessThanOrEqual(use);
      if (soc !== null) expect(soc >= 9 && soc <= 100).toBe(true);
      expect(
        Object.values(moment)
          .flat()
          .every((value) => value === null || Number.isInteger(value)),
      ).toBe(true);
    }
  });

  it('balances over every day, month and year', () => {
    for (const text of ['2026-03-14', '2026-02-28', '2026-02', '2025', '2026']) {
      const all = station.energies(periodOf(text)!);
      const given = all.production + all.discharged + all.imported + all.generator + all.otherProducer;
      expect(given).toBe(all.use + all.charged + all.exported);
      expect(all.exported).toBeLessThanOrEqual(all.production);
      expect(all.imported).toBeLessThanOrEqual(all.use);
    }
  });

  it('has days that add up to months, months to years, and years to the lifetime', () => {
    const months = (year: number) =>
      Array.from({ length: 12 }, (_, month) => `${year}-${String(month + 1).padStart(2, '0')}`);
    const cases: [whole: Energies, parts: string[]][] = [
      [
        station.energies(periodOf('2026-02')!),
        Array.from({ length: 28 }, (_, day) => `2026-02-${String(day + 1).padStart(2, '0')}`),
      ],
      [station.energies(periodOf('2025')!), months(2025)],
      [station.energies(lifetime), ['2023', '2024', '2025', '2026']],
    ];
    for (const [whole, parts] of cases) {
      const found = parts.map((part) => station.energies(periodOf(part)!));
      for (const key of ['production', 'exported', 'imported', 'charged', 'discharged', 'use'] as const) {
        expect(sum(found.map((part) => part[key]))).toBe(whole[key]);
      }
    }
  });

  it('tells a day by its course as by its energies', () => {
    const day = dayFrom(2026, 3, 10);
    const course = energy.course(day);
    const { production, charged } = energy.energies(day, day, Infinity);
    const wattHours = (value: (moment: Moment) => number) => sum(course.map(value)) / 12;
    expect(Math.abs(wattHours(({ pv }) => pv) - production)).toBeLessThanOrEqual(5 * station.inverters.length);
    expect(Math.abs(wattHours(({ battery }) => Math.max(0, -battery)) - charged)).toBeLessThanOrEqual(5);
    expect(course[150]).toEqual(energy.at(day * minutesPerDay + 750));
    expect(energy.producedOn(day, Infinity)).toBe(production);
  });
});

it('gives the same history whatever was asked before', () => {
  const day = dayFrom(2026, 1, 20);
  const ofFarm = ({ stations: all }: Plant) => all.find(({ id }) => id === stationIds.farm)!.energy;
  expect(ofFarm(new Plant(time)).energies(day, day, Infinity)).toEqual(ofFarm(plant).energies(day, day, Infinity));
});
