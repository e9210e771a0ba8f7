/*
 * Reads and writes a device's registers and its time-of-use plan as the client does through the
 * cloud. Orders pass the checks for the station and for being online before the relay gets them;
 * the client then asks for the outcome by command id. Sending also ends those faults that a
 * register clears, and both kinds of change are recorded with the plant, from where the log takes
 * them.
 */
import { registerAddressMap } from '@/device/protocol/registerAddressMap';
import { registerDescriptorMap } from '@/device/protocol/registerDescriptorMap';
import { registerAt } from '@/device/protocol/registerModel';
import type { RegisterBank } from '../inverter/registerBank';
import type { AlarmCode } from '../plant/alarmKinds';
import { CloudError } from './CloudError';
import type { Order } from './Relay';
import type { Call, Routes } from './router';
import { deviceOf, ownStationOf } from './station';
import { planAfter } from './timePlan';

/** Faults that a device keeps until it is told to clear them, or to restart. */
const endsFault: Record<string, AlarmCode | undefined> = {
  [registerAddressMap.AFCIClear]: 'E30',
  [registerAddressMap.restart]: 'E04',
};

/** Generators have no serial of their own. */
export const bySerial = (call: Call, serial: string) =>
  deviceOf(call, (device) => !!serial && device.serial === serial);

/** Every register that the cloud knows, as hex by address. */
export function allRegisters(bank: RegisterBank): Record<string, string> {
  // Four digits for each word, so that places stay fixed: the words 1 and 255 give 000100FF.
  const hex = (words: number[]) => words.map((word) => word.toString(16).toUpperCase().padStart(4, '0')).join('');
  // Object keys are texts, hence the Number. Addresses that this bank refuses are left out here,
  // before the read below.
  const known = Object.keys(registerDescriptorMap)
    .map(Number)
    .filter((address) => !bank.refuses(address, registerAt(address)!.size));
  return Object.fromEntries(known.map((address) => [address, hex(bank.read(address, registerAt(address)!.size))]));
}

export const deviceRoutes: Routes = {
  read: {
    'POST /pc/remote/query/params': (call) => {
      const { station, device } = bySerial(call, call.query.sn);
      // Only an inverter has an output, even if it is zero; other devices answer with no
      // registers.
      const isInverter = station.outputOf(device) !== null;
      // Of one that is offline, what it held last.
      return isInverter ? allRegisters(call.plant.registers.of(station, device)) : {};
    },
    'GET /iot/direct/recvCmdResult': ({ relay, query }) => relay.result(query.cmdId),
    'GET /tou/cmd/:sn': (call) => {
      // A device without a plan answers with no slots and an interval of 30.
      const { params = [], interval = 30 } = bySerial(call, call.params.sn).device.plan ?? {};
      return { params, interval };
    },
    'GET /tou/cmd/status/:sn': (call) => call.relay.planStatus(bySerial(call, call.params.sn).device.serial),
  },
  change: {
    'POST /iot/direct/sendCmd': (call) => {
      const { station, device } = bySerial(call, call.body.sn);
      ownStationOf(call, station.id);
      // Stands before the relay, the faults and the record, so an order to an offline device
      // leaves no trace.
      if (station.deviceStatus(device) === 'OFFLINE') throw new CloudError('error.50001', 'The device is offline');
      const orders: Order[] = call.body.paramList;
      call.relay.send(call.plant.registers.of(station, device), call.body.cmdId, orders);
      for (const { registerStart, value } of orders) {
        // Only the value 1 clears. For other values and registers ended is undefined, which
        // matches no incident's code.
        const ended = Number(value) === 1 ? endsFault[registerStart] : undefined;
        // Sets an end only where there is none, so an incident that is already over keeps its
        // time.
        for (const incident of device.incidents) if (incident.code === ended) incident.to ??= call.plant.clock.now();
      }
      // Kept by register: if one call writes a register twice, the record holds the last value.
      const values = orders.map(({ registerStart, value }) => [registerStart, value]);
      call.plant.record(call.account, device.serial, { values: Object.fromEntries(values) });
      return 'SENDING';
    },
    'POST /tou/cmd': (call) => {
      const { station, device } = bySerial(call, call.body.sn);
      ownStationOf(call, station.id);
      // When the relay refuses plans the device keeps its old one, though the order is still
      // started and recorded below.
      if (!call.relay.refusesPlans) device.plan = planAfter(device.plan, call.body, station.today);
      call.relay.startPlan(device.serial);
      call.plant.record(call.account, device.serial, { plan: call.body.params });
    },
  },
};
