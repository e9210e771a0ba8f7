import { Clock } from './Clock';
import { localMinute, timeText } from './calendar';
import { Documents } from './Documents';
import type { Account, DeviceFacts, Message, Operation, Organisation, Report, Upgrade } from './facts';
import { InverterRegisters } from './InverterRegisters';
import { offsetOf } from './regions';
import { Station } from './Station';
import { seedAccounts, seedOrganisations } from './seedPeople';
import { seedMessages, seedReports, seedUpgrades } from './seedRecords';
import { seedMoreStations, seedStations } from './seedStations';

/** Everything that is true on the desk: people, organisations, stations with their devices, and one clock for all. */
export class Plant {
  readonly clock: Clock;
  accounts: Account[] = [];
  organisations: Organisation[] = [];
  stations: Station[] = [];
  messages: Message[] = [];
  reports: Report[] = [];
  operations: Operation[] = [];
  /** The latest first. */
  upgrades: Upgrade[] = [];
  readonly registers = new InverterRegisters();
  readonly documents: Documents;
  /** Uploaded pictures by name. */
  readonly pictures = new Map<string, { type: string; content: Buffer }>();

  constructor(
    time?: number,
    private readonly moreStations = 0,
  ) {
    this.clock = new Clock(time);
    this.documents = new Documents(this.clock);
    this.reset();
  }

  /** Back to the facts of the first day; the clock goes on. */
  reset(moreStations = this.moreStations): void {
    const now = this.clock.now();
    this.accounts = seedAccounts();
    this.organisations = seedOrganisations(now);
    this.stations = [...seedStations(now), ...seedMoreStations(now, moreStations)].map(
      (facts) => new Station(facts, this.clock),
    );
    this.registers.reset(this.stations);
    this.messages = seedMessages(now);
    this.reports = seedReports(now);
    this.operations = [];
    this.upgrades = seedUpgrades(now, this.stations);
    this.pictures.clear();
    this.documents.clear();
  }

  accountOf(email: string): Account | undefined {
    return this.accounts.find((account) => account.email === email.trim().toLowerCase());
  }

  record(operator: Account, serial: string, change: Pick<Operation, 'values' | 'plan'>): void {
    const id = `log-${this.operations.length + 1}`;
    this.operations.push({ id, time: this.clock.now(), serial, operator: operator.email, ...change });
  }

  /** Stations stay with their owner when the owner's address changes. */
  renameAccount(account: Account, email: string): void {
    for (const { facts } of this.stations) if (facts.ownerEmail === account.email) facts.ownerEmail = email;
    account.email = email;
  }

  /** A time as the account's own clock shows it. */
  timeFor({ settings }: Account, time: number): string {
    return timeText(localMinute(time, offsetOf(settings.timeZone)));
  }

  newOrganisationCode(): string {
    const taken = new Set(this.organisations.map(({ code }) => code));
    for (let number = 1; ; number++) {
      const code = `EX${String(number).padStart(2, '0')}`;
      if (!taken.has(code)) return code;
    }
  }

  isSharedWith(station: Station, account: Account): boolean {
    return station.facts.shares.some(({ accountId }) => accountId === account.id);
  }

  stationsOf(account: Account): Station[] {
    return this.stations.filter((station) => this.maySee(account, station));
  }

  maySee(account: Account, station: Station): boolean {
    const { ownerEmail, organisationId } = station.facts;
    if (account.userType === 'OWNER') return ownerEmail === account.email || this.isSharedWith(station, account);
    if (account.stationIds) return account.stationIds.includes(station.id);
    const own = account.organisationId === undefined ? [] : [account.organisationId];
    return (account.organisationIds ?? own).some((id) => this.organisationsBelow(id).has(organisationId));
  }

  /** An organisation and all below it. */
  organisationsBelow(id: string): Set<string> {
    const found = new Set([id]);
    for (const each of found) {
      for (const { id: child, parentId } of this.organisations) if (parentId === each) found.add(child);
    }
    return found;
  }

  device(match: (device: DeviceFacts) => boolean): { station: Station; device: DeviceFacts } | undefined {
    for (const station of this.stations) {
      const device = station.devices.find(match);
      if (device) return { station, device };
    }
    return undefined;
  }
}
