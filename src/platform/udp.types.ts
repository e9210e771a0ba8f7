export interface UdpHandlers {
  onMessage(text: string): void;
  onError(error: Error): void;
}

export interface UdpSocket {
  send(text: string, port: number, host: string): void;
  close(): void;
}

/** Opens a socket on `port` that may broadcast and may share its port. Rejects when it cannot have the port, and on Android without a Wi-Fi. */
export type OpenUdp = (port: number, handlers: UdpHandlers) => Promise<UdpSocket>;
