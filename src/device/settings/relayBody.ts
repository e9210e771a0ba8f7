import { createLog } from '@/platform/log';
import { ByteUtil } from '../protocol/ByteUtil';
import { dataNodes } from '../protocol/dataNodes';
import { decodeValue, keepDecimalsHttp, registerAt } from '../protocol/registerModel';
import type { FieldValues } from '../protocol/registerRuns';
import { relayScale } from './relayScale';

const log = createLog('relay');
const bytes = new ByteUtil();
export const hexText = (data: Uint8Array) => bytes.uintArray2Str(data).toUpperCase();

/** Registers as the cloud tells them: address text to hex text, none for an address without a value. */
export type RelayBody = Record<string, string | null>;

function decodeHex(address: string, hex: string): FieldValues[string] {
  const register = registerAt(Number(address))!;
  if (!/^[\da-f]+$/i.test(hex)) throw new Error('no hex text');
  // Numbers come without leading zeros: unfilled, a small one could pass for a negative one.
  const length = register.type === 'S' ? hex.length + (hex.length % 2) : 4 * register.size;
  const digits = hex.padStart(length, '0').slice(-length);
  const data = Uint8Array.from(digits.match(/../g)!, (pair) => Number.parseInt(pair, 16));
  const { coefficient, range } = relayScale(address);
  const scaled = { ...register, gain: coefficient ? String(coefficient) : register.gain };
  return keepDecimalsHttp(decodeValue(data, register), scaled, range);
}

/** The values in a reply of the cloud, by field name. */
export function decodeRelayBody(body: RelayBody): FieldValues {
  const values: FieldValues = {};
  for (const [address, hex] of Object.entries(body)) {
    const name = registerAt(Number(address))?.name;
    if (!name) continue;
    try {
      values[name] = hex ? decodeHex(address, hex) : null;
    } catch (error) {
      log.warn(`${address}: ${(error as Error).message}`);
    }
  }
  return values;
}

/** Raw values as the cloud takes them: first address to hex text. */
export function coverterCmd(values: Record<string, unknown>): Record<string, string> {
  const { nodes, refused } = dataNodes(values);
  if (refused.length) throw new RangeError(`not to be written: ${refused.join(', ')}`);
  return Object.fromEntries(nodes.map(({ startAddress, hex }) => [startAddress, hexText(hex)]));
}
