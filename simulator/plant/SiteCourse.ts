import { dayOf, minutesPerDay } from './calendar';
import { noise, smoothNoise } from './random';

export const stepMinutes = 5;
export const stepsPerDay = minutesPerDay / stepMinutes;
export const hoursPerStep = stepMinutes / 60;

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

/** Powers in W at one moment, before battery and grid level them out. */
export interface Sample {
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
  /** W, before the ups and downs of the day. */
  meanUse: number;
  use: number[];
  clouds: number[];
  chargingFrom: number;
  chargingTo: number;
}

/** What is shown in kW with two decimals adds up to the last digit when powers are whole tens of watts. */
export const tens = (value: number) => Math.round(value / 10) * 10;

/** Use over the day as a factor of its mean: quiet nights, a morning and a longer evening. */
function usualUse(step: number): number {
  const hour = step * hoursPerStep;
  const peak = (at: number, width: number) => Math.exp(-(((hour - at) / width) ** 2));
  return 0.45 + 1.1 * peak(7.3, 1.2) + 0.5 * peak(12.5, 1.5) + 1.7 * peak(19.3, 2.1);
}

/** Days to choose from: working each one out anew would make years of history slow. */
const patterns = Array.from({ length: 64 }, (_, pattern) => {
  const steps = Array.from({ length: stepsPerDay }, (__, step) => step);
  return {
    use: steps.map((step) => usualUse(step) * (0.6 + 0.8 * smoothNoise(2 * pattern, step / 3))),
    clouds: steps.map((step) => smoothNoise(2 * pattern + 1, step / 4)),
  };
});
const patternOf = (seed: number, day: number) => patterns[Math.floor(noise(seed, day) * patterns.length)];

const hourAngleCosine = Array.from({ length: stepsPerDay }, (_, step) =>
  Math.cos((step / stepsPerDay - 0.5) * 2 * Math.PI),
);

/** Sun, weather and use of one site: what happens by itself. Told for the steps of a day, in between by their mean. */
export class SiteCourse {
  private conditions?: Conditions;

  constructor(private readonly site: EnergySite) {}

  at(day: number, place: number): Sample {
    const step = Math.floor(place);
    const share = place - step;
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

  sample(day: number, step: number): Sample {
    const { charger, otherProducer, seed } = this.site;
    const { meanUse, use, chargingFrom, chargingTo } = this.conditionsOf(day);
    return {
      inverters: this.inverterPowers(day, step),
      general: tens(meanUse * use[step]),
      charger: step >= chargingFrom && step < chargingTo ? charger : 0,
      otherProducer: otherProducer && tens(otherProducer * smoothNoise(seed + 4, (day * stepsPerDay + step) / 24)),
    };
  }

  private inverterPowers(day: number, step: number): number[] {
    const { sunHigh, sunSwing, clearness, clouds } = this.conditionsOf(day);
    const sun = sunHigh + sunSwing * hourAngleCosine[step];
    const share = sun * clearness * (1 - (clearness > 0.8 ? 0.05 : 0.5) * clouds[step]);
    const minute = day * minutesPerDay + step * stepMinutes;
    return this.site.inverters.map(({ peak, limit, stops }) => {
      const isStopped = sun <= 0 || (stops.length > 0 && stops.some(({ from, to }) => minute >= from && minute < to));
      return isStopped ? 0 : tens(Math.min(limit, peak * share));
    });
  }

  /** What stays the same all day: course of the sun, weather, season and the car's time at the charger. */
  private conditionsOf(day: number): Conditions {
    if (this.conditions?.day === day) return this.conditions;
    const { seed, latitude, use } = this.site;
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
      meanUse: use * (1 + 0.25 * Math.cos(year) * Math.sign(latitude)),
      use: patternOf(seed + 3, day).use,
      clouds: patternOf(seed + 2, day).clouds,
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
