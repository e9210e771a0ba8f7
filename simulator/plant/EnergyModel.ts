import { dayOf, minutesPerDay } from './calendar';
import { type EnergySite, hoursPerStep, type Sample, SiteCourse, stepMinutes, stepsPerDay, tens } from './SiteCourse';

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

const reserve = 0.1;
const chargeEfficiency = 0.95;
/** A generator covers what a station needs beyond this draw from the grid, in W. */
const weakGrid = 1000;

const wholeTens = (value: number) => Math.floor(value / 10 + 1e-9) * 10;

function sumEnergies(parts: Energies[], inverters: number): Energies {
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
  readonly siteCourse: SiteCourse;
  /** Finished days in order from the first, with the charge in Wh that each leaves to the next. */
  private readonly days: { charge: number; energies: Energies }[] = [];

  constructor(
    private readonly site: EnergySite,
    readonly firstDay: number,
  ) {
    this.siteCourse = new SiteCourse(site);
  }

  at(minute: number): Moment {
    const day = dayOf(minute);
    const place = (minute - day * minutesPerDay) / stepMinutes;
    return this.dispatch(this.siteCourse.at(day, place), this.runDay(day, Math.floor(place)).charge);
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
      this.siteCourse.sample(day, step).inverters.forEach((power, index) => {
        sums[index] += power * share;
      });
    }
    return sums.reduce((sum, power) => sum + tens(power * hoursPerStep), 0);
  }

  pvAt(minute: number): number {
    const day = dayOf(minute);
    const { inverters } = this.siteCourse.at(day, (minute - day * minutesPerDay) / stepMinutes);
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
      const moment = this.dispatch(this.siteCourse.sample(day, step), charge);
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
}
