import { registerAt } from '@/device/protocol/registerModel';
import type { Order } from '../Relay';

/** By the code under which its outcome is told; made when it is written, since some keep part of what is there. */
export type LazyOrder = [code: string, make: () => Order | undefined];

/** What writes a number; undefined for what cannot be written. */
export function orderAt(address: number | undefined, raw: number): Order | undefined {
  if (address === undefined || !Number.isFinite(raw)) return undefined;
  const size = registerAt(address)?.size ?? 1;
  const hex = BigInt.asUintN(16 * size, BigInt(raw))
    .toString(16)
    .toUpperCase()
    .padStart(4 * size, '0');
  return { registerStart: address, registerEnd: address + size - 1, value: hex };
}
