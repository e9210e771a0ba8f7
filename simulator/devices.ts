import type { Server } from 'node:http';
import type { BluetoothAir } from './bridge/BluetoothSession';
import { startBridge } from './bridge/startBridge';
import { stock } from './cloud/onboarding';
import { ModbusDevice } from './inverter/ModbusDevice';
import { RegisterBank } from './inverter/registerBank';
import { type Discovery, type Inverter, startDiscovery, startInverter } from './inverter/startInverter';
import type { Plant } from './plant/Plant';

/**
 * Devices that answer on this machine: the first as a module's own access point, the others as modules in the local
 * network. Together they have all kinds of energy flow.
 */
const onTheNet = [
  { name: 'SIM-A', serial: 'A110240000130045', isAccessPoint: true },
  { name: 'SIM-B', serial: 'A100240000312045' },
  { name: 'SIM-C no export limit', serial: 'A100240000416035' },
  { name: 'SIM-D no battery', serial: 'A110240000641025' },
  { name: 'SIM-E master', serial: 'A110240000330045' },
  { name: 'SIM-F follower', serial: 'A110240000230025' },
].map(({ name, serial, isAccessPoint }, index) => {
  const host = `127.0.0.${index + 1}`;
  const module = isAccessPoint ? 'WIFI' : 'ESP32-LAN';
  return { serial, host, port: isAccessPoint ? 5743 : 502, reply: `Module:${module},Name:${name},Ver:1,IP:${host}` };
});

/** Who is heard by Bluetooth besides things that are no inverters. */
const inTheAir = ['A110240000130045', 'A100240000312045', 'A110240000641025', 'A110240001740056'];

/** Out of the box beside it: a datalogger with an inverter behind it, and an inverter with its own module. */
const unpacked = [
  { name: 'A1L02501001000A2', inverter: 'A110250000130048' },
  { name: 'A100240000520015', inverter: 'A100240000520015' },
];

const registersOfNew = ({ name, inverter }: (typeof unpacked)[number]) =>
  new RegisterBank(inverter, { 10046: stock[inverter]!.code!, 60000: name, 60043: stock[name]!.code!, 62312: 1 });

export interface Devices {
  inverters: Inverter[];
  discovery: Discovery;
  air: BluetoothAir;
  stop(): Promise<void>;
}

/** Lets the plant's inverters be reached without the cloud. `port` 0 takes any free ones, else it stands for 5743. */
export async function startDevices(plant: Plant, server: Server, port: number): Promise<Devices> {
  const registersOf = (serial: string): RegisterBank => {
    const { station, device } = plant.device((each) => each.serial === serial)!;
    return plant.registers.of(station, device);
  };
  const inverters: Inverter[] = [];
  for (const [index, { serial }] of onTheNet.entries()) {
    inverters.push(await startInverter(registersOf(serial), port && port + index));
  }
  const discovery = await startDiscovery(
    onTheNet.map(({ reply }) => reply),
    port,
  );
  const air: BluetoothAir = {
    isOn: true,
    devices: [
      ...inTheAir.map((serial) => ({
        id: `sim-${serial}`,
        name: serial,
        device: new ModbusDevice(registersOf(serial)),
      })),
      ...unpacked.map((each) => ({
        id: `sim-${each.name}`,
        name: each.name,
        device: new ModbusDevice(registersOfNew(each)),
      })),
      { id: 'sim-headset', name: 'headset' },
      { id: 'sim-nameless' },
    ],
  };
  const targets = onTheNet.map(({ host, port: named }, index) => [`${host}:${named}`, inverters[index].port]);
  startBridge(server, { targets: Object.fromEntries(targets), discoveryPort: discovery.port, bluetooth: air });
  return {
    inverters,
    discovery,
    air,
    stop: async () => {
      await Promise.all([...inverters.map((inverter) => inverter.stop()), discovery.stop()]);
    },
  };
}
