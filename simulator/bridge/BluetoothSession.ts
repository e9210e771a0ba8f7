import type { Line, ModbusDevice } from '../inverter/ModbusDevice';

export interface Advertiser {
  id: string;
  name?: string;
  /** Without one it only advertises. */
  device?: ModbusDevice;
  /** How long it takes, in ms, until it is heard and until it accepts a connection. */
  foundAfter?: number;
  connectsAfter?: number;
}

/** What there is to be found by Bluetooth; tests change it as they need. */
export interface BluetoothAir {
  isOn: boolean;
  devices: Advertiser[];
}

interface Connection {
  mtu: number;
  isSubscribed: boolean;
  receive(bytes: Uint8Array): void;
  leave(): void;
}

const smallestMtu = 23;
/** What a notification spends on its own head. */
const notificationHead = 3;

type Tell = (message: Record<string, unknown>) => void;

/** Stands for the Bluetooth adapter of one client. */
export class BluetoothSession {
  private readonly connections = new Map<string, Connection>();
  private scans = 0;

  constructor(
    private readonly air: BluetoothAir,
    private readonly tell: Tell,
  ) {}

  private readonly calls: Record<string, (id: string, value: never) => unknown> = {
    adapterState: () => this.air.isOn,
    requestToEnable: () => this.enable(),
    scan: () => this.scan(),
    stopScan: () => this.stopScan(),
    isConnected: (id) => this.connections.has(id),
    connect: (id) => this.connect(id),
    requestMtu: (id, mtu: number) => {
      this.connection(id).mtu = mtu;
    },
    subscribe: (id) => {
      this.connection(id).isSubscribed = true;
    },
    write: (id, bytes: number[]) => this.connection(id).receive(Uint8Array.from(bytes)),
    disconnect: (id) => this.end(id),
  };

  /** Carries out one call of the client and answers it. */
  async handle(text: string): Promise<void> {
    const { call, method, args } = JSON.parse(text);
    try {
      if (!Object.hasOwn(this.calls, method)) throw new Error(`no call "${method}"`);
      this.tell({ call, result: await this.calls[method](args[0], args[1] as never) });
    } catch (error) {
      this.tell({ call, error: (error as Error).message });
    }
  }

  /** Ends everything, as when the client goes away. */
  close(): void {
    this.stopScan();
    for (const id of [...this.connections.keys()]) this.end(id);
  }

  private enable(): void {
    this.air.isOn = true;
    this.tell({ event: 'adapter', isOn: true });
  }

  private scan(): void {
    this.scans += 1;
    const scan = this.scans;
    for (const { id, name, foundAfter = 100 } of this.air.isOn ? this.air.devices : []) {
      setTimeout(() => scan === this.scans && this.tell({ event: 'found', device: { id, name } }), foundAfter);
    }
  }

  private stopScan(): void {
    this.scans += 1;
  }

  private async connect(id: string): Promise<void> {
    const advertiser = this.air.devices.find((device) => device.id === id);
    await new Promise((resolve) => setTimeout(resolve, advertiser?.connectsAfter ?? 100));
    const device = advertiser?.device;
    if (!device || device.bank.isRestarting || !this.air.isOn) throw new Error(`cannot connect to ${id}`);
    const line: Line = { send: (bytes) => this.notify(id, bytes), cut: () => this.end(id) };
    const receive = device.listen(line);
    this.connections.set(id, { mtu: smallestMtu, isSubscribed: false, receive, leave: () => device.leave(line) });
  }

  private connection(id: string): Connection {
    const connection = this.connections.get(id);
    if (!connection) throw new Error(`${id} is not connected`);
    return connection;
  }

  private notify(id: string, bytes: Uint8Array): void {
    const { mtu, isSubscribed } = this.connections.get(id) ?? {};
    if (!mtu || !isSubscribed) return;
    const most = mtu - notificationHead;
    for (let start = 0; start < bytes.length; start += most) {
      this.tell({ event: 'bytes', id, bytes: Array.from(bytes.subarray(start, start + most)) });
    }
  }

  private end(id: string): void {
    this.connections.get(id)?.leave();
    if (this.connections.delete(id)) this.tell({ event: 'end', id });
  }
}
