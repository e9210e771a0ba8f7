import { ByteUtil } from '@/device/protocol/ByteUtil';
import { type RegisterField, registerAddressMap } from '@/device/protocol/registerAddressMap';
import { registerAt } from '@/device/protocol/registerModel';

/** What the registers hold at first, by first address: a raw value, single words, or a text. */
export type RegisterSeeds = Record<number, number | number[] | string>;

const addressOf = (name: RegisterField) => Number(registerAddressMap[name]);
const customSwitch = addressOf('customSwitch');
const workStatus = addressOf('WorkStatus');

/** What a running generator shows. */
const generatorAtWork: Partial<Record<RegisterField, number>> = {
  DieselRuntimeStatus: 1,
  DieselPhaseVL1: 2300,
  DieselPhaseVL2: 2310,
  DieselPhaseVL3: 2290,
  DieselPhaseAL1: 87,
  DieselPhaseAL2: 86,
  DieselPhaseAL3: 88,
  DieselApparentPowerL1: 2001,
  DieselApparentPowerL2: 1987,
  DieselApparentPowerL3: 2015,
  DieselLineVL1L2: 3990,
  DieselLineVL2L3: 3985,
  DieselLineVL3L1: 3975,
  DieselFrequency: 5001,
  DieselTotalPF: 950,
  DieselTotalActivePower: 5703,
  DieselEday: 123,
  DieselEtotal: 8250,
};

const joinTime = 4000;
const scanTime = 2000;
const restartTime = 3000;
const scanBlocks = 10;
const wordsPerScanBlock = 50;

const bytes = new ByteUtil();

/** The words of a text: two characters each, the rest zero. */
function textWords(text: string, count: number): number[] {
  const filled = bytes.strToUint8Array(text, 2 * count);
  return Array.from({ length: count }, (_, i) => filled[2 * i] * 256 + filled[2 * i + 1]);
}

function numberWords(value: number, count: number): number[] {
  const filled = bytes.numToUint8Array(value, 2 * count);
  return Array.from({ length: count }, (_, i) => filled[2 * i] * 256 + filled[2 * i + 1]);
}

/**
 * The holding registers of one device, whoever reads and writes them: the local link and the cloud relay share a bank.
 * A write sets off what it would in a real device.
 */
export class RegisterBank {
  /** The networks that a scan finds. */
  networks = 'WIFI:1,"Home",-48WIFI:0,"Guest",-71WIFI:1,"",-80WIFI:1,"Cellar, left",-85';
  private readonly words = new Map<number, number>();
  private readonly refused = new Set<number>();
  private readonly locked = new Set<number>();
  /** What a register turns into by itself, and when. */
  private readonly pending: { at: number; address: number; words: number[] }[] = [];
  private restartsUntil = 0;

  /** @param live the present raw value of the field at an address, for what the device measures by itself */
  constructor(
    serial: string,
    seeds: RegisterSeeds = {},
    private readonly live: (address: number) => number | undefined = () => undefined,
  ) {
    this.set(addressOf('SN'), serial);
    for (const [address, value] of Object.entries(seeds)) this.set(Number(address), value);
  }

  /** Puts a value where it stands, without what a write would set off. */
  set(address: number, value: number | number[] | string): void {
    const size = registerAt(address)?.size ?? 1;
    if (Array.isArray(value)) this.store(address, value);
    else this.store(address, typeof value === 'string' ? textWords(value, size) : numberWords(value, size));
  }

  /** The raw value of the field at an address, as a number. */
  value(address: number): number {
    const { size, type } = registerAt(address) ?? { size: 1, type: 'U' };
    const raw = this.read(address, size).reduce((sum, word) => sum * 65536 + word, 0);
    return type === 'I' && raw >= 2 ** (16 * size - 1) ? raw - 2 ** (16 * size) : raw;
  }

  /** The text at an address, without its trailing zeros. */
  text(address: number): string {
    const words = this.read(address, registerAt(address)?.size ?? 1);
    return String.fromCharCode(...words.flatMap((word) => [word >> 8, word & 0xff])).replace(/\0+$/, '');
  }

  /** Registers that nobody has filled read 0. */
  read(address: number, count: number): number[] {
    this.settle();
    const words = Array.from({ length: count }, (_, i) => this.words.get(address + i) ?? 0);
    for (let i = 0; i < count; i++) {
      const value = this.live(address + i);
      if (value === undefined) continue;
      numberWords(value, registerAt(address + i)?.size ?? 1).forEach((word, j) => {
        if (i + j < count) words[i + j] = word;
      });
    }
    return words;
  }

  write(address: number, words: number[]): void {
    const last = address + words.length - 1;
    const touches = (first: RegisterField, end: RegisterField) =>
      address <= addressOf(end) + registerAt(addressOf(end))!.size - 1 && last >= addressOf(first);
    const written = (name: RegisterField) => words[addressOf(name) - address];

    const switches = this.words.get(customSwitch + 1) ?? 0;
    this.store(address, words);
    if (written('customSwitch') !== undefined) {
      // The first word tells which bits of the second one count.
      const [mask, bits = 0] = words.slice(customSwitch - address);
      this.store(customSwitch, [0, (switches & ~mask) | (bits & mask)]);
    }
    if (written('power') === 257) this.set(workStatus, 2);
    if (written('power') === 256) this.set(workStatus, 0);
    if (touches('DieselControlModel', 'DieselStart')) this.runGenerator();
    if (written('restart') === 1) this.restartsUntil = Date.now() + restartTime;
    if (touches('wifiName', 'wifiPassword') || written('startNetwork') === 1) this.join('wifiState', 'wifiPassword');
    if (touches('CaptureRodsWifiName', 'CaptureRodsDNS')) this.join('NetWorkState', 'CaptureRodsWifiPassword');
    if (written('Q7ZDCaptureRodsStartScan') === 1) this.scan('Q7ZDCaptureRodsWiFiList1');
    if (written('CaptureRodsStartScan') === 1) this.scan('CaptureRodsWiFiList1');
  }

  /** From now on every read and write that touches these registers is refused. */
  refuse(first: number, last = first): void {
    for (let address = first; address <= last; address++) this.refused.add(address);
  }

  /** From now on every write that touches these registers is refused; they can still be read. */
  lock(first: number, last = first): void {
    for (let address = first; address <= last; address++) this.locked.add(address);
  }

  accept(first: number, last = first): void {
    for (let address = first; address <= last; address++) {
      this.refused.delete(address);
      this.locked.delete(address);
    }
  }

  refuses(address: number, count: number): boolean {
    return Array.from({ length: count }, (_, i) => address + i).some((each) => this.refused.has(each));
  }

  refusesToWrite(address: number, count: number): boolean {
    const isLocked = Array.from({ length: count }, (_, i) => address + i).some((each) => this.locked.has(each));
    return isLocked || this.refuses(address, count);
  }

  /** A device that restarts answers nobody. */
  get isRestarting(): boolean {
    return Date.now() < this.restartsUntil;
  }

  private store(address: number, words: number[]): void {
    words.forEach((word, i) => {
      this.words.set(address + i, word & 0xffff);
    });
  }

  /** Under manual control it runs when it is told to. */
  private runGenerator(): void {
    const runs = this.value(addressOf('DieselControlModel')) === 0 && this.value(addressOf('DieselStart')) === 1;
    for (const [name, value] of Object.entries(generatorAtWork)) {
      this.set(addressOf(name as RegisterField), runs ? value : 0);
    }
  }

  private join(state: RegisterField, password: RegisterField): void {
    const isWrong = this.text(addressOf(password)) === 'wrong-password';
    this.store(addressOf(state), [1]);
    this.later(joinTime, addressOf(state), [isWrong ? 3 : 2]);
  }

  private scan(firstBlock: RegisterField): void {
    this.later(scanTime, addressOf(firstBlock), textWords(this.networks, scanBlocks * wordsPerScanBlock));
  }

  /** A later plan for the same register takes the place of an earlier one. */
  private later(delay: number, address: number, words: number[]): void {
    const earlier = this.pending.findIndex((change) => change.address === address);
    if (earlier >= 0) this.pending.splice(earlier, 1);
    this.pending.push({ at: Date.now() + delay, address, words });
  }

  private settle(): void {
    const due = this.pending.filter(({ at }) => at <= Date.now());
    for (const change of due) {
      this.store(change.address, change.words);
      this.pending.splice(this.pending.indexOf(change), 1);
    }
  }
}
