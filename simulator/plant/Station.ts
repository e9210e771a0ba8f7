import type { Clock } from './Clock';
import { dateText, dayFrom, dayOf, localMinute, type Period, timeText } from './calendar';
import { type Energies, EnergyModel, type Moment } from './EnergyModel';
import type { DeviceFacts, Incident, StationFacts } from './facts';
import { seedOf } from './random';
import { offsetOf } from './regions';
import type { EnergySite } from './SiteCourse';

export type StationStatus = 'ONLINE' | 'PARTIALLY_OFFLINE' | 'FAULT' | 'OFFLINE';
export type DeviceStatus = 'NORMAL' | 'FAULT' | 'OFFLINE' | 'STANDBY';

const isInverter = (device: DeviceFacts) => device.kind === 'GRID_INVERTER' || device.kind === 'STORAGE_INVERTER';

const openIncident = ({ incidents }: DeviceFacts, time: number, kind: Incident['kind']): Incident | undefined =>
  incidents.find((each) => each.kind === kind && each.from <= time && (each.to === null || each.to > time));

/** One station: its facts, and what its energy model says of any moment or period on the station's own clock. */
export class Station {
  readonly energy: EnergyModel;
  private readonly site: EnergySite;
  /** Every inverter that ever stood here, in the order of the site's. */
  private readonly inverterSources: DeviceFacts[];

  constructor(
    readonly facts: StationFacts,
    private readonly clock: Clock,
  ) {
    const { form } = facts;
    const [year, month, date] = form.joinGridDate.split('-').map(Number);
    this.inverterSources = [...this.inverters];
    this.site = this.describeSite();
    this.energy = new EnergyModel(this.site, dayFrom(year, month, date));
  }

  get id(): string {
    return this.facts.id;
  }

  get devices(): DeviceFacts[] {
    return this.facts.devices;
  }

  get inverters(): DeviceFacts[] {
    return this.devices.filter(isInverter);
  }

  localTime(time: number): number {
    return localMinute(time, offsetOf(this.facts.form.timeZoneId));
  }

  timeText(time: number): string {
    return timeText(this.localTime(time));
  }

  /** Devices report every half minute, so that figures asked for at the same time agree. */
  get minute(): number {
    return Math.floor(this.localTime(this.clock.now()) * 2) / 2;
  }

  get today(): number {
    return dayOf(this.minute);
  }

  /** Whether the cloud hears any inverter. */
  get isHeard(): boolean {
    const now = this.clock.now();
    return this.inverters.some((inverter) => !openIncident(inverter, now, 'offline'));
  }

  /** Until when the cloud has data, in local minutes; null when it never had any. */
  get seenUntil(): number | null {
    if (this.isHeard) return this.minute;
    const now = this.clock.now();
    const ends = this.inverters.map((inverter) => openIncident(inverter, now, 'offline')?.from ?? now);
    return ends.length > 0 ? this.localTime(Math.max(...ends)) : null;
  }

  get lastSeen(): string | null {
    return this.seenUntil === null ? null : timeText(this.seenUntil);
  }

  get status(): StationStatus {
    const states = this.devices.map((device) => this.deviceStatus(device));
    const offline = states.filter((state) => state === 'OFFLINE').length;
    if (offline === states.length) return 'OFFLINE';
    if (states.includes('FAULT')) return 'FAULT';
    return offline > 0 ? 'PARTIALLY_OFFLINE' : 'ONLINE';
  }

  deviceStatus(device: DeviceFacts): DeviceStatus {
    const now = this.clock.now();
    if (openIncident(device, now, 'offline')) return 'OFFLINE';
    if (openIncident(device, now, 'fault')) return 'FAULT';
    const isIdle =
      (device.kind === 'GRID_INVERTER' && this.energy.pvAt(this.minute) === 0) ||
      (device.kind === 'DIESEL_GENERATOR' && this.now?.generator === 0);
    return isIdle ? 'STANDBY' : 'NORMAL';
  }

  /** The present powers; null while the cloud hears nothing. */
  get now(): Moment | null {
    return this.isHeard ? this.energy.at(this.minute) : null;
  }

  course(day: number): Moment[] {
    return this.seenUntil === null ? [] : this.energy.course(day, this.seenUntil);
  }

  energies({ from, to }: Period): Energies {
    return this.energy.energies(from, to, this.seenUntil ?? 0);
  }

  get lifetime(): Period {
    return { from: this.energy.firstDay, to: this.today };
  }

  get date(): string {
    return dateText(this.today);
  }

  /** What an inverter gives, right now if not told otherwise, whether or not the cloud hears of it; null for other devices. */
  outputOf(device: DeviceFacts, { inverters }: Pick<Moment, 'inverters'> = this.energy.at(this.minute)): number | null {
    return inverters[this.inverterSources.indexOf(device)] ?? null;
  }

  /** What an inverter produced in a period, in Wh; null for other devices. */
  producedBy(device: DeviceFacts, period: Period): number | null {
    return this.outputOf(device, this.energies(period));
  }

  /** Present output and today's energy of a device; null where there is no such figure or the cloud hears nothing. */
  figuresOf(device: DeviceFacts): { power: number | null; today: number | null } {
    const now = this.deviceStatus(device) === 'OFFLINE' ? null : this.now;
    const power = (value: (moment: Moment) => number) => (now === null ? null : value(now));
    const today = this.energies({ from: this.today, to: this.today });
    const source = this.inverterSources.indexOf(device);
    if (source >= 0) return { power: power(({ inverters }) => inverters[source]), today: today.inverters[source] ?? 0 };
    switch (device.kind) {
      case 'SMART_DEVICE_METER':
        return { power: power(({ grid }) => grid), today: null };
      case 'CHARGING_STATION':
        return { power: power(({ charger }) => charger), today: today.charger };
      case 'DIESEL_GENERATOR':
        return { power: power(({ generator }) => generator), today: today.generator };
      default:
        return { power: null, today: null };
    }
  }

  /** The sky from 0.2 (overcast) to 1 (clear), and °C. */
  get weather(): { clearness: number; isNight: boolean; temperature: number } {
    const clearness = this.energy.siteCourse.clearness(this.today);
    const hour = (this.minute / 60) % 24;
    const season = 11 - 10 * Math.cos((this.today / 365.25) * 2 * Math.PI);
    return {
      clearness,
      isNight: this.energy.siteCourse.isNight(this.minute),
      temperature: Math.round(season + 4 * clearness * Math.sin(((hour - 9) / 12) * Math.PI)),
    };
  }

  addDevice(device: DeviceFacts): void {
    // Finished days stay as they have been worked out.
    this.energies(this.lifetime);
    this.facts.devices = [...this.devices, device];
    const { inverters, ...others } = this.describeSite();
    if (isInverter(device)) {
      const stops = [{ from: 0, to: this.minute }];
      this.inverterSources.push(device);
      this.site.inverters.push({ ...inverters[this.inverters.indexOf(device)], stops });
    }
    this.renew(others);
  }

  removeDevice(device: DeviceFacts): void {
    // Finished days stay as they have been worked out.
    this.energies(this.lifetime);
    this.facts.devices = this.devices.filter((each) => each !== device);
    this.site.inverters[this.inverterSources.indexOf(device)]?.stops.push({ from: this.minute, to: Infinity });
    this.renew(this.describeSite());
  }

  private renew({ battery, charger, generator }: Pick<EnergySite, 'battery' | 'charger' | 'generator'>): void {
    Object.assign(this.site, { battery, charger, generator });
  }

  private describeSite(): EnergySite {
    const { facts, inverters } = this;
    const { form } = facts;
    const rated = inverters.reduce((sum, inverter) => sum + inverter.ratedPower, 0);
    const storage = inverters.find(({ kind }) => kind === 'STORAGE_INVERTER');
    const powerOf = (kind: DeviceFacts['kind']) => this.devices.find((device) => device.kind === kind)?.ratedPower ?? 0;
    return {
      seed: seedOf(facts.id),
      latitude: form.lat,
      inverters: inverters.map((inverter) => ({
        peak: (form.installedCapacity * 1000 * inverter.ratedPower) / rated,
        limit: inverter.ratedPower,
        stops: inverter.incidents
          .filter(({ kind }) => kind !== 'notice')
          .map(({ from, to }) => ({ from: this.localTime(from), to: to === null ? Infinity : this.localTime(to) })),
      })),
      battery:
        storage && form.batteryCapacity ? { capacity: form.batteryCapacity * 1000, power: storage.ratedPower } : null,
      use: facts.use,
      charger: powerOf('CHARGING_STATION'),
      generator: powerOf('DIESEL_GENERATOR'),
      otherProducer: facts.otherProducer,
    };
  }
}
