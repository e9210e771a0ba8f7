import { bySerial } from '../device';
import type { Order } from '../Relay';
import type { Call, Routes } from '../router';
import { ownStationOf } from '../station';
import { wordsIn } from '../words';
import { catalogueOf, contextOf, legacyValues, orderFor } from './catalogue';
import type { LazyOrder } from './orderAt';
import { slotOrders, slotValues } from './slots';

/** How long a device takes to put into force what was sent, by the plant's clock. */
const TAKES_MS = 2000;

function heldBy(call: Call, serial: string) {
  const { station, device } = bySerial(call, serial);
  return { station, device, bank: call.plant.registers.of(station, device) };
}

/** What the client gets for a command, and brings back when it asks how that went. */
interface Sent {
  doneAt: number;
  taken: Record<string, boolean>;
}

/** Writes after a while what the device does not refuse. */
function send(call: Call, orders: LazyOrder[]): Sent {
  const { station, device, bank } = heldBy(call, call.body.deviceSn);
  ownStationOf(call, station.id);
  const isOnline = station.deviceStatus(device) !== 'OFFLINE';
  const wordsOf = ({ value }: Order) => (value.match(/.{4}/g) ?? []).map((word) => Number.parseInt(word, 16));
  const isTaken = (order: Order | undefined): order is Order =>
    isOnline && !!order && !bank.refusesToWrite(order.registerStart, wordsOf(order).length);

  const first = orders.map(([code, make]) => [code, make()] as const);
  const values = first.flatMap(([, order]) => (order ? [[order.registerStart, order.value]] : []));
  call.plant.record(call.account, device.serial, { values: Object.fromEntries(values) });
  const write = () => {
    // A plant that has begun anew since knows nothing of it.
    if (!call.plant.stations.includes(station)) return;
    for (const [, make] of orders) {
      const order = make();
      if (isTaken(order)) bank.write(order.registerStart, wordsOf(order));
    }
  };
  const delay = TAKES_MS / call.plant.clock.speed;
  setTimeout(write, delay).unref();
  return {
    doneAt: Date.now() + delay,
    taken: Object.fromEntries(first.map(([code, order]) => [code, isTaken(order)])),
  };
}

/** Settings of devices, kept in the registers that the current interface and the direct link use too. */
export const controllerRoutesV1: Routes = {
  read: {
    'GET /sys/deviceSetting/checkSettingAllow': (call) => {
      const { station, device } = bySerial(call, call.query.sn);
      return station.inverters.includes(device) && !call.plant.isSharedWith(station, call.account);
    },
    'POST /sys/deviceSetting/getSettingConfig': (call) =>
      catalogueOf(heldBy(call, call.body.deviceSn), wordsIn(String(call.headers['accept-language']).split(/[-,]/)[0])),
    'GET /sys/deviceSetting/getDeviceData': (call) => {
      const held = heldBy(call, call.query.sn);
      const isOnline = held.station.deviceStatus(held.device) !== 'OFFLINE';
      return {
        run_status: isOnline ? 2 : -1,
        deviceType: held.device.kind === 'GRID_INVERTER' ? 1 : 2,
        supportAutoTest: true,
        isOldMachine: 1,
        ...legacyValues(held),
        ...slotValues(held.bank),
      };
    },
    'POST /sys/deviceSetting/checkControlResult': ({ body }) => {
      const { doneAt, taken }: Sent = body.settingHexDataList;
      const isDone = Date.now() > doneAt;
      return Object.fromEntries(
        Object.entries(taken).map(([code, isTaken]) => [code, { controlResult: isDone && isTaken }]),
      );
    },
  },
  change: {
    'POST /sys/deviceSetting/syncSendSetting': (call) => {
      const held = heldBy(call, call.body.deviceSn);
      if (call.body.timeArrayId) return send(call, slotOrders({ ...held, context: contextOf(held) }, call.body));
      const items: { settingCode: string; value: string | number }[] = call.body.sendSettingItemList;
      return send(
        call,
        items.map((item) => [item.settingCode, () => orderFor(held, item)]),
      );
    },
    'POST /sys/deviceSetting/deleteChargeArray': (call) => {
      const held = heldBy(call, call.body.deviceSn);
      return send(call, slotOrders({ ...held, context: contextOf(held) }, call.body, true));
    },
  },
};
