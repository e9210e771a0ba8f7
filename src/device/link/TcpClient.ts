import { settings } from '@/core/config/settings';
import { directConnect } from '@/core/session/sessionGlobals';
import { createLog } from '@/platform/log';
import { openTcp } from '@/platform/tcp';
import type { TcpSocket, TcpTarget } from '@/platform/tcp.types';
import { ByteUtil } from '../protocol/ByteUtil';
import { DeviceLink, type Transport } from './DeviceLink';
import { InfoForEveryCmdSend } from './InfoForEveryCmdSend';
import { linkLostDialogs, tellTcpLost } from './linkLost';

const log = createLog('tcp');

/** The device that the next connection goes to; an open one stays where it is. */
export const host: TcpTarget = { host: settings.DEVICE_HOST, port: Number(settings.DEVICE_PORT) };

/** The open connection, or none. A new one is another object. */
export let client: { destroy(): void } | undefined;

let socket: TcpSocket | undefined;

function close(): void {
  socket?.destroy();
  socket = undefined;
  client = undefined;
}

const transport: Transport = {
  onBytes() {},
  onLost() {},
  renew: close,
  isNew: () => !socket,
  accepts(serial) {
    const { httpLogin, sn } = directConnect;
    // The access points of all modules have the same address, and phones change between them by themselves.
    const isOther = !httpLogin && sn !== '' && serial !== sn;
    if (isOther) linkLostDialogs.otherDevice?.();
    return !isOther;
  },
  async send(bytes) {
    client ??= { destroy: closeTcp };
    socket ??= openTcp(host, {
      onBytes: (received) => transport.onBytes(received),
      onClose(error) {
        log.warn(`${host.host}:${host.port} lost: ${error?.message ?? 'closed'}`);
        close();
        transport.onLost();
        tellTcpLost();
      },
    });
    socket.write(bytes);
  },
};

export const tcpLink = new DeviceLink(transport);

/** Ends the connection and whatever awaits an answer, without a word to the user. */
export function closeTcp(): void {
  close();
  tcpLink.end();
}

/** Aims at a device; a connection to another one ends. */
export function setTarget({ host: address, port }: TcpTarget): void {
  if (address === host.host && port === host.port) return;
  Object.assign(host, { host: address, port });
  InfoForEveryCmdSend.result = {};
  closeTcp();
}

const textGatherTime = 300;

interface TextQuery {
  updateHandler(text: string): void;
  signal?: AbortSignal;
}

/**
 * Asks a datalogger a question in plain text and hands on what it says.
 * @throws LinkError when an answer does not come
 */
export async function TcpClient(_type: 'WIFI', query: Uint8Array, { updateHandler, signal }: TextQuery): Promise<void> {
  const answer = await tcpLink.request(query, (received) => received, { gather: textGatherTime, signal });
  updateHandler(new ByteUtil().Uint8ArrayToString(answer));
}
