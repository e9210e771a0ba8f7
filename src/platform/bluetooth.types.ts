export interface BluetoothDevice {
  id: string;
  /** As advertised. */
  name?: string;
}

export interface Notifications {
  onBytes(bytes: Uint8Array): void;
  /** Once, when the connection has ended, whoever ended it. */
  onEnd(): void;
}

/** One characteristic of a service. */
export interface Channel {
  service: string;
  characteristic: string;
}
