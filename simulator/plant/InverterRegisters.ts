import { SNParseUtil } from '@/device/identity/SNParseUtil';
import { registerDescriptorMap } from '@/device/protocol/registerDescriptorMap';
import { RegisterBank, type RegisterSeeds } from '../inverter/registerBank';
import type { DeviceFacts } from './facts';
import { innerTemperature } from './innerTemperature';
import { inverterSettings } from './inverterSettings';
import type { Station } from './Station';

/** Inverters without a battery refuse these. */
const batteryRegisters = [
  [33000, 33200],
  [52500, 53069],
];

/** Settings in which single inverters differ, so that each kind of energy flow is there. */
const peculiarities: Record<string, RegisterSeeds> = {
  A100240000416035: { 25100: 0 }, // no export limit
  A110240000832005: { 52500: 65537 }, // the maker's own battery
  A100240000804045: { 21300: 1 }, // watches for arcs
  A110240000641025: { 52500: 196608 }, // no battery has been chosen
};
const roles = { FOLLOWER: 1, MASTER: 2 };

/** What the installer types in at the device itself. */
export const installerPassword = process.env.SIMULATOR_INSTALLER_PASSWORD || 'desk1234';

/** Of a charger that hangs on the inverter. It charges by itself from 8 to 10, and could do so from 22 to 6. */
const chargerRegisters = (serial: string): RegisterSeeds => ({
  63000: serial,
  63010: 'AC-7',
  63025: 14,
  63026: 70,
  63200: 2,
  63201: 70,
  63202: 200,
  63203: 32,
  63250: 1,
  63251: [0x0800, 0x0a00, 2],
  63255: [0x1600, 0x0600, 3],
});

interface Source {
  station: Station;
  device: DeviceFacts;
}

/** Settings stay as they are written, through the cloud or at the device; readings follow from the plant. */
export class InverterRegisters {
  private readonly known = new Map<string, { source: Source; bank: RegisterBank }>();

  of(station: Station, device: DeviceFacts): RegisterBank {
    const known = this.known.get(device.serial);
    if (known) return known.bank;
    const entry: { source: Source; bank: RegisterBank } = {
      source: { station, device },
      bank: new RegisterBank(device.serial, {}, (address) => readings[address]?.(entry.source)),
    };
    fill(entry.bank, entry.source);
    this.known.set(device.serial, entry);
    return entry.bank;
  }

  /** Whoever talks to a device goes on doing so; what it holds is as on the first day. */
  reset(stations: Station[]): void {
    for (const station of stations) {
      for (const device of station.inverters) {
        const entry = this.known.get(device.serial);
        if (!entry) continue;
        entry.source = { station, device };
        entry.bank.accept(0, 0xffff);
        for (const address of Object.keys(registerDescriptorMap)) entry.bank.set(Number(address), 0);
        fill(entry.bank, entry.source);
      }
    }
  }
}

function fill(bank: RegisterBank, { station, device }: Source): void {
  const { arm, dsp } = device.firmware ?? { arm: [1, 0], dsp: [1, 0] };
  const logger = station.devices.find(({ kind }) => kind === 'CAPTURE_RODS');
  const charger = device === station.inverters[0] && station.devices.find(({ kind }) => kind === 'CHARGING_STATION');
  const contents: RegisterSeeds = {
    ...inverterSettings,
    10000: device.serial,
    10011: [arm[0] * 256 + dsp[0], 0],
    10013: [arm[1] * 256 + dsp[1], 0],
    10105: 2,
    20092: installerPassword,
    31320: device.ratedPower,
    50010: device.role ? roles[device.role] : 0,
    60000: logger?.serial ?? '',
    60010: 3,
    60011: 12,
    60012: 2,
    60043: 'ABC123',
    60072: [0x0a1b, 0x2c3d, 0x4e5f],
    62313: [0x7f00, 1],
    ...(charger && chargerRegisters(charger.serial)),
    ...peculiarities[device.serial],
  };
  for (const [address, value] of Object.entries(contents)) bank.set(Number(address), value);
  if (device.kind === 'GRID_INVERTER') for (const [first, last] of batteryRegisters) bank.refuse(first, last);
}

const now = ({ station }: Source) => station.energy.at(station.minute);
const today = ({ station }: Source) => station.energies({ from: station.today, to: station.today });
const output = ({ station, device }: Source) => station.outputOf(device) ?? 0;
const phasesOf = ({ device }: Source) => new SNParseUtil().parse(device.serial).xiang || 3;
const tenths = (wattHours: number) => Math.round(wattHours / 100);

/** In tenths of a volt: the grid, the battery and each PV input. */
const [mains, pack, string] = [2310, 4100, 3800];

type Reading = (source: Source) => number;
const eachPhase = (first: number, distance: number, reading: Reading): Record<number, Reading> =>
  Object.fromEntries([0, 1, 2].map((phase) => [first + phase * distance, (source) => Math.round(reading(source))]));

/** Raw values by address. Battery and meter hang on the station's first inverter; the others pass its readings on. */
const readings: Record<number, Reading> = {
  10124: () => 1,
  11000: (source) => now(source).grid,
  ...eachPhase(10994, 2, (source) => now(source).grid / 3),
  ...eachPhase(11009, 2, () => mains),
  ...eachPhase(11010, 2, (source) => (output(source) / phasesOf(source) / mains) * 100),
  11015: () => 5000,
  11016: output,
  11018: ({ station, device }) => tenths(station.figuresOf(device).today ?? 0),
  11028: output,
  11032: (source) => Math.round(innerTemperature(output(source), source.device.ratedPower) * 10),
  11038: () => string,
  11039: (source) => Math.round((output(source) / 2 / string) * 100),
  11040: () => string,
  11041: (source) => Math.round((output(source) / 2 / string) * 100),
  ...eachPhase(30200, 10, () => mains),
  ...eachPhase(30202, 10, () => 5000),
  30254: () => pack,
  30255: (source) => Math.round((now(source).battery / pack) * 100),
  30258: (source) => now(source).battery,
  31000: (source) => tenths(today(source).exported),
  31001: (source) => tenths(today(source).imported),
  31003: (source) => tenths(today(source).charged),
  31004: (source) => tenths(today(source).discharged),
  31005: (source) => tenths(today(source).production),
  31006: (source) => tenths(today(source).use),
  31306: (source) => now(source).use,
  31308: (source) => now(source).pv,
  31310: (source) => now(source).battery,
  33000: (source) => (now(source).soc ?? 0) * 100,
  33001: () => 9900,
  33003: () => 245,
  33013: () => 3345,
  33015: () => 3321,
  33021: () => 250,
  33023: () => 250,
};
