import { ByteUtil } from './ByteUtil';
import { CRC16 } from './CRC16';

const unit = 1;
const bytes = new ByteUtil();

/** Complete Modbus-RTU requests. */
export class CommandRequest {
  /** Reads `count` registers from `address` on. */
  rtu03(address: number, count: number): Uint8Array {
    return withCrc([unit, 0x03, ...bytes.numToUint8Array(address, 2), ...bytes.numToUint8Array(count, 2)]);
  }

  /** Writes registers. The counts come as bytes: address and quantity two each, byte count one. */
  rtu16(address: Uint8Array, quantity: Uint8Array, byteCount: Uint8Array, values: Uint8Array): Uint8Array {
    return withCrc([unit, 0x10, ...address, ...quantity, ...byteCount, ...values]);
  }
}

const withCrc = (body: number[]): Uint8Array => Uint8Array.of(...body, ...new CRC16().CRC16(body, body.length));
