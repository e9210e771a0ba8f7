import { dayOf, minutesPerDay } from './calendar';
import { noise, smoothNoise } from './random';

export const stepMinutes = 5;
export const stepsPerDay = minutesPerDay / stepMinutes;

export interface EnergySite {
  seed: number;
  latitude: number;
  /** Peak of the panels and limit of the inverter in W; no output while it is stopped (local minutes). */
  inverters: { peak: number; limit: number; stops: { from: number; to: number }[] }[];
  /** Wh and W. */
  battery: { capacity: number; power: number } | null;
  /** Mean use in W, without the charger. */
  use: number;
  charger: number;
  generator: number;
  otherProducer: number;
}

/** Powers in W, always whole tens: what is shown in kW with two decimals adds up to the last digit. */
export interface Moment {
  inverters: number[];
  pv: number;
  /** Above 0: discharging. */
  battery: number;
  /** Percent, null without a battery. */
  soc: number | null;
  /** Above 0: export. */
  grid: number;
  general: number;
  charger: number;
  use: number;
  generator: number;
  otherProducer: number;
}

/** Energies in Wh, always whole tens. */
export interface Energies {
  inverters: number[];
  production: number;
  exported: number;
  imported: number;
  charged: number;
  discharged: number;
  charger: number;
  generator: number;
  otherProducer: number;
  use: number;
}

interface Sample {
  inverters: number[];
  general: number;
  charger: number;
  otherProducer: number;
}

interface Conditions {
  day: number;
  sunHigh: number;
  sunSwing: number;
  clearness: number;
  season: number;
  chargingFrom: number;
  chargingTo: number;
}

const reserve = 0.1;
const chargeEfficiency = 0.95;
/** A generator covers what a station needs beyond this draw from the grid, in W. */
const weakGrid = 1000;
const hoursPerStep = stepMinutes / 60;

const tens = (value: number) => Math.round(value / 10) * 10;
const wholeTens = (value: number) => Math.floor(value / 10 + 1e-9) * 10;

/** Use over the day as a factor of its mean: quiet nights, a morning and a longer evening. */
const useOfStep = Array.from({ length: stepsPerDay }, (_, step) => {
  const hour = step * hoursPerStep;
  const peak = (at: number, width: number) => Math.exp(-(((hour - at) / width) ** 2));
  return 0.45 + 1.1 * peak(7.3, 1.2) + 0.5 * peak(12.5, 1.5) + 1.7 * peak(19.3, 2.1);
});
const hourAngleCosine = Array.from({ length: stepsPerDay }, (_, step) =>
  Math.cos((step / stepsPerDay - 0.5) * 2 * Math.PI),
);

export function sumEnergies(parts: Energies[], inverters: number): Energies {
  const sum: Energies = {
    inverters: Array(inverters).fill(0),
    production: 0,
    exported: 0,
    imported: 0,
    charged: 0,
    discharged: 0,
    charger: 0,
    generator: 0,
    otherProducer: 0,
    use: 0,
  };
  for (const part of parts) {
    part.inverters.forEach((value, index) => {
      sum.inverters[index] += value;
    });
    for (const key of Object.keys(sum) as (keyof Energies)[]) {
      if (key !== 'inverters') sum[key] += part[key];
    }
  }
  return sum;
}

/**
 * Sun, house, battery and grid of one station as a pure function of time, from its first day on. The battery only
 * takes surplus and only feeds the house, so "production = own use + export" and "use = own use + import" always hold.
 */
export class EnergyModel {
  /** Finished days in order from the first, with the charge in Wh that each leaves to the next. */
  private readonly days: { charge: number; energies: Energies }[] = [];

  private conditions?: Conditions;
  private readonly dark: number[];

  constructor(
    private readonly site: EnergySite,
    readonly firstDay: number,
  ) {
    this.dark = site.inverters.map(() => 0);
  }

  at(minute: number): Moment {
    const day = dayOf(minute);
    const place = (minute - day * minutesPerDay) / stepMinutes;
    const step = Math.floor(place);
    const charge = this.runDay(day, step).charge;
    return this.dispatch(this.between(day, step, place - step), charge);
  }

  /** The moments of a day's steps up to and including `until`. */
  course(day: number, until = Infinity): Moment[] {
    const moments: Moment[] = [];
    const steps = Math.min(stepsPerDay, Math.floor((until - day * minutesPerDay) / stepMinutes) + 1);
    if (day >= this.firstDay && steps > 0) this.runDay(day, steps, moments);
    return moments;
  }

  energies(fromDay: number, toDay: number, until: number): Energies {
    const parts: Energies[] = [];
    const last = Math.min(toDay, dayOf(until));
    for (let day = Math.max(fromDay, this.firstDay); day <= last; day++) {
      const stepsSeen = (until - day * minutesPerDay) / stepMinutes;
      parts.push(stepsSeen >= stepsPerDay ? this.finished(day).energies : this.runDay(day, stepsSeen).energies);
    }
    return sumEnergies(parts, this.site.inverters.length);
  }

  /** Production of one day without the battery's history: cheap enough for lists of thousands of stations. */
  producedOn(day: number, until: number): number {
    const steps = Math.min(stepsPerDay, (until - day * minutesPerDay) / stepMinutes);
    const sums = this.site.inverters.map(() => 0);
    for (let step = 0; step < steps; step++) {
      const share = Math.min(1, steps - step);
      this.sample(day, step).inverters.forEach((power, index) => {
        sums[index] += power * share;
      });
    }
    return sums.reduce((sum, power) => sum + tens(power * hoursPerStep), 0);
  }

  pvAt(minute: number): number {
    const day = dayOf(minute);
    const place = (minute - day * minutesPerDay) / stepMinutes;
    const { inverters } = this.between(day, Math.floor(place), place - Math.floor(place));
    return inverters.reduce((sum, power) => sum + power, 0);
  }

  private finished(day: number) {
    while (this.days.length <= day - this.firstDay) {
      this.days.push(this.runDay(this.firstDay + this.days.length, stepsPerDay));
    }
    return this.days[day - this.firstDay];
  }

  /** Runs a day's steps, the last one perhaps in part, and tells the energies so far and the battery's charge in Wh. */
  private runDay(day: number, steps: number, moments?: Moment[]) {
    let charge = day > this.firstDay ? this.finished(day - 1).charge : (this.site.battery?.capacity ?? 0) / 2;
    const sum = { exported: 0, imported: 0, charged: 0, discharged: 0, charger: 0, generator: 0, otherProducer: 0 };
    const inverters = this.site.inverters.map(() => 0);
    for (let step = 0; step < steps; step++) {
      const share = Math.min(1, steps - step);
      const moment = this.dispatch(this.sample(day, step), charge);
      moments?.push(moment);
      for (let index = 0; index < inverters.length; index++) inverters[index] += moment.inverters[index] * share;
      sum.exported += Math.max(0, moment.grid) * share;
      sum.imported += Math.max(0, -moment.grid) * share;
      sum.charged += Math.max(0, -moment.battery) * share;
      sum.discharged += Math.max(0, moment.battery) * share;
      sum.charger += moment.charger * share;
      sum.generator += moment.generator * share;
      sum.otherProducer += moment.otherProducer * share;
      const stored = moment.battery > 0 ? -moment.battery : -moment.battery * chargeEfficiency;
      charge += stored * hoursPerStep * share;
    }
    const energy = (power: number) => tens(power * hoursPerStep);
    const produced = inverters.map(energy);
    const production = produced.reduce((total, value) => total + value, 0);
    const energies: Energies = {
      inverters: produced,
      production,
      exported: energy(sum.exported),
      imported: energy(sum.imported),
      charged: energy(sum.charged),
      discharged: energy(sum.discharged),
      charger: energy(sum.charger),
      generator: energy(sum.generator),
      otherProducer: energy(sum.otherProducer),
      use: 0,
    };
    energies.use =
      production +
      energies.imported +
      energies.discharged +
      energies.generator +
      energies.otherProducer -
      energies.exported -
      energies.charged;
    return { energies, charge };
  }

  private dispatch(sample: Sample, charge: number): Moment {
    const { battery: store, generator: generatorLimit } = this.site;
    const pv = sample.inverters.reduce((sum, power) => sum + power, 0);
    const use = sample.general + sample.charger;
    const otherProducer = Math.min(sample.otherProducer, use);
    let open = use - otherProducer - pv;
    let battery = 0;
    if (store && open < 0) {
      const room = (store.capacity - charge) / chargeEfficiency / hoursPerStep;
      battery = 0 - wholeTens(Math.max(0, Math.min(-open, store.power, room)));
    } else if (store) {
      const left = (charge - store.capacity * reserve) / hoursPerStep;
      battery = wholeTens(Math.max(0, Math.min(open, store.power, left)));
    }
    open -= battery;
    const generator = Math.min(generatorLimit, Math.max(0, open - weakGrid));
    return {
      inverters: sample.inverters,
      pv,
      battery,
      soc: store ? Math.round((charge / store.capacity) * 100) : null,
      grid: generator - open,
      general: sample.general,
      charger: sample.charger,
      use,
      generator,
      otherProducer,
    };
  }

  private between(day: number, step: number, share: number): Sample {
    const now = this.sample(day, step);
    if (share === 0) return now;
    const next = step + 1 < stepsPerDay ? this.sample(day, step + 1) : this.sample(day + 1, 0);
    const blend = (from: number, to: number) => tens(from + (to - from) * share);
    return {
      inverters: now.inverters.map((power, index) => blend(power, next.inverters[index])),
      general: blend(now.general, next.general),
      charger: blend(now.charger, next.charger),
      otherProducer: blend(now.otherProducer, next.otherProducer),
    };
  }

  private sample(day: number, step: number): Sample {
    const { seed, use, charger, otherProducer } = this.site;
    const conditions = this.conditionsOf(day);
    const place = day * stepsPerDay + step;
    const isCharging = step >= conditions.chargingFrom && step < conditions.chargingTo;
    return {
      inverters: this.inverterPowers(day, step, conditions),
      general: tens(use * conditions.season * useOfStep[step] * (0.6 + 0.8 * smoothNoise(seed + 3, place / 3))),
      charger: isCharging ? charger : 0,
      otherProducer: otherProducer === 0 ? 0 : tens(otherProducer * smoothNoise(seed + 4, place / 24)),
    };
  }

  private inverterPowers(day: number, step: number, { sunHigh, sunSwing, clearness }: Conditions): number[] {
    const sun = sunHigh + sunSwing * hourAngleCosine[step];
    if (sun <= 0) return this.dark;
    const clouds = clearness > 0.8 ? 0.05 : 0.5;
    const passing = 1 - clouds * smoothNoise(this.site.seed + 2, (day * stepsPerDay + step) / 4);
    const share = sun * clearness * passing;
    const minute = day * minutesPerDay + step * stepMinutes;
    return this.site.inverters.map(({ peak, limit, stops }) =>
      stops.some(({ from, to }) => minute >= from && minute < to) ? 0 : tens(Math.min(limit, peak * share)),
    );
  }

  /** What stays the same all day: course of the sun, weather, season and the car's time at the charger. */
  private conditionsOf(day: number): Conditions {
    if (this.conditions?.day === day) return this.conditions;
    const { seed, latitude } = this.site;
    const year = (day / 365.25) * 2 * Math.PI;
    const tilt = -0.4093 * Math.cos(year + 0.17);
    const north = (latitude * Math.PI) / 180;
    const isHome = noise(seed + 5, day) > 0.4;
    const chargingFrom = Math.floor((10 + 9 * noise(seed + 6, day)) / hoursPerStep);
    this.conditions = {
      day,
      sunHigh: Math.sin(north) * Math.sin(tilt),
      sunSwing: Math.cos(north) * Math.cos(tilt),
      clearness: 0.2 + 0.8 * noise(seed + 1, day) ** (1 + 0.6 * Math.cos(year)),
      season: 1 + 0.25 * Math.cos(year) * Math.sign(latitude),
      chargingFrom,
      chargingTo: isHome ? chargingFrom + Math.floor((1 + 2 * noise(seed + 7, day)) / hoursPerStep) : 0,
    };
    return this.conditions;
  }

  isNight(minute: number): boolean {
    const { sunHigh, sunSwing } = this.conditionsOf(dayOf(minute));
    const step = Math.floor((minute % minutesPerDay) / stepMinutes);
    return sunHigh + sunSwing * hourAngleCosine[step] <= 0;
  }

  /** 0.2 (overcast) to 1 (clear). */
  clearness(day: number): number {
    return this.conditionsOf(day).clearness;
  }
}
