export interface TcpHandlers {
  onBytes(bytes: Uint8Array): void;
  /** Once, when the connection has failed or ended, but not after `destroy`. */
  onClose(error?: Error): void;
}

export interface TcpSocket {
  /** Waits for the connection if need be. */
  write(bytes: Uint8Array): void;
  destroy(): void;
}

export interface TcpTarget {
  host: string;
  port: number;
}

export type OpenTcp = (target: TcpTarget, handlers: TcpHandlers) => TcpSocket;
