import { ByteUtil } from './ByteUtil';
import {
  type DataNode,
  DataSector,
  type KnownRegister,
  parseProtocol,
  type RegisterValue,
  registerAt,
} from './registerModel';

/** Neighbouring registers that are read in one go. */
export interface RegisterRun {
  address: number;
  count: number;
}

/** By field name; null where the device refused to tell. */
export type FieldValues = Record<string, RegisterValue | null>;

/** What one frame can carry. */
const mostRead = 125;
const mostWritten = 123;

/** The fewest runs that hold the fields at these addresses, which are in ascending order. */
export function registerRuns(addresses: readonly string[]): RegisterRun[] {
  const runs: RegisterRun[] = [];
  for (const address of addresses.map(Number)) {
    const size = registerAt(address)?.size;
    if (!size) continue;
    const run = runs.at(-1);
    if (run && run.address + run.count === address && run.count + size <= mostRead) run.count += size;
    else runs.push({ address, count: size });
  }
  return runs;
}

/** The same for values to write, in ascending order too. */
export function writeSectors(nodes: readonly DataNode[]): DataSector[] {
  const sectors: DataSector[] = [];
  for (const { startAddress, endAddress, hex } of nodes) {
    const last = sectors.at(-1);
    if (last && last.endAddress + 1 === startAddress && endAddress - last.startAddress < mostWritten) {
      const value = new ByteUtil().concatTypedArrays(last.value, hex);
      sectors.splice(-1, 1, new DataSector(last.startAddress, endAddress, value));
    } else {
      sectors.push(new DataSector(startAddress, endAddress, hex));
    }
  }
  return sectors;
}

export function registersIn({ address, count }: RegisterRun): KnownRegister[] {
  const registers: KnownRegister[] = [];
  for (let at = address; at < address + count; ) {
    const register = registerAt(at);
    if (register) registers.push(register);
    at += register?.size ?? 1;
  }
  return registers;
}

/** The names of the fields in a run: those of the table, and others that `asked` has for them. */
export function namesIn(run: RegisterRun, asked: readonly string[]): string[] {
  const registers = registersIn(run);
  const isMeant = (name: string) => registers.some((register) => register.startAddress === Number(parseProtocol(name)));
  return [...registers.flatMap(({ name }) => name ?? []), ...asked.filter(isMeant)];
}

/** Adds what a run's fields hold, as it is shown, to `values`. */
export function decodeRun(run: RegisterRun, data: Uint8Array | null, values: FieldValues): void {
  for (const register of registersIn(run)) {
    const { name, startAddress } = register;
    if (name) values[name] = data && register.shownIn(data, 2 * (startAddress - run.address));
  }
}
