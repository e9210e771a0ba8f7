import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo, Socket } from 'node:net';
import { resolve } from 'node:path';
import animation from '../src/components/kit/animations/gears.json';
import { answerCloud } from './cloud/answerCloud';
import type { Cloud } from './cloud/makeApi';
import { mapToken, sendMap } from './cloud/place';
import { Relay } from './cloud/Relay';
import { Session } from './cloud/Session';
import { answerCloudV1 } from './cloud/v1/answerCloudV1';
import { type Devices, startDevices } from './devices';
import { emails } from './plant/emails';
import { Plant } from './plant/Plant';
import { clearPassword } from './plant/seedPeople';
import { answerControl } from './serverControl';
import { sendDocument } from './serverDocuments';
import { sendDownload } from './serverDownloads';
import { serveFiles } from './serverFiles';

export interface SimulatorOptions {
  /** 0 takes any free port. */
  port?: number;
  /** TCP and UDP port of the inverters, 5743 when not given; 0 takes any free ones. */
  devicePort?: number;
  /** The plant's time at the start, in ms. */
  time?: number;
  /** How many stations the installer has on top of the described ones, to try long lists. */
  moreStations?: number;
  quiet?: boolean;
  /** The web build that is served: dist/web when not given. */
  webRoot?: string;
}

export interface Simulator {
  url: string;
  plant: Plant;
  cloud: Cloud;
  devices: Devices;
  close(): Promise<void>;
}

const apiPrefix = '/gen2api';
const apiPrefixV1 = '/api';

export async function startSimulator(options: SimulatorOptions = {}): Promise<Simulator> {
  const print = options.quiet ? () => {} : (text: string) => console.log(text);
  const cloud: Cloud = {
    plant: new Plant(options.time, options.moreStations),
    session: new Session((email, text) => print(`E-mail to ${email}: ${text}`)),
    relay: new Relay(),
    delay: 0,
    failures: [],
    unknownPaths: new Set(),
    print,
  };
  let url = '';
  const files = serveFiles(resolve(__dirname, '..', options.webRoot ?? 'dist/web'), () => deskSettings(url));

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const asked = new URL(request.url ?? '/', url);
    if (asked.pathname.startsWith(`${apiPrefix}/`)) {
      asked.pathname = asked.pathname.slice(apiPrefix.length);
      return answerCloud(cloud, request, response, asked);
    }
    if (asked.pathname.startsWith(`${apiPrefixV1}/`)) {
      asked.pathname = asked.pathname.slice(apiPrefixV1.length);
      return answerCloudV1(cloud, request, response, asked);
    }
    // The client asks for it beside the API.
    if (asked.pathname === '/heartBeat') return answerCloudV1(cloud, request, response, asked);
    if (asked.pathname.startsWith('/simulator/')) return answerControl(cloud, request, response, asked);
    if (asked.pathname === '/_device_meta_.json') {
      response.writeHead(200, { 'Content-Type': 'application/json', 'Access-Control-Allow-Origin': '*' }).end('[]');
      return;
    }
    if (asked.pathname === '/animation.json') {
      response.writeHead(200, { 'Content-Type': 'application/json', 'Access-Control-Allow-Origin': '*' });
      response.end(JSON.stringify(animation));
      return;
    }
    if (sendMap(asked, response)) return;
    // What others have named or uploaded runs no scripts at the client's own address.
    response.setHeader('Content-Security-Policy', "script-src 'none'");
    if (sendDocument(cloud.plant, asked, response) || sendDownload(cloud.plant, asked.pathname, response)) return;
    response.removeHeader('Content-Security-Policy');
    return files(request, response, asked.pathname);
  }

  const server = createServer((request, response) => {
    answer(request, response).catch((error: Error) => {
      print(`${request.method} ${request.url} failed: ${error.message}`);
      if (!response.headersSent) response.writeHead(400, { 'Access-Control-Allow-Origin': '*' });
      response.end();
    });
  });
  // Bridged connections are no longer the server's own, so it would wait for them for ever.
  const sockets = new Set<Socket>();
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket));
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(options.port ?? 8080, '127.0.0.1', resolve);
  });
  url = `http://localhost:${(server.address() as AddressInfo).port}`;

  const devices = await startDevices(cloud.plant, server, options.devicePort ?? 5743);

  return {
    url,
    devices,
    plant: cloud.plant,
    cloud,
    close: async () => {
      await devices.stop();
      await new Promise((resolve) => {
        server.close(resolve);
        for (const socket of sockets) socket.destroy();
      });
    },
  };
}

/** Makes a client talk to this simulator instead of the hosts that it was built with. */
export function deskSettings(url: string): Record<string, string> {
  return {
    API_PRODUCTION: url + apiPrefix,
    API_TEST: url + apiPrefix,
    API_DEVELOPMENT: url + apiPrefix,
    WEB_HOST: url,
    WEB_HOST_CN: url,
    WEB_HOST_TEST: url,
    WEB_HOST_DEV: url,
    DEVICE_META_HOST: url,
    LEGACY_HOST: url,
    FULL_LEGACY: 'true',
    EXAMPLE_ANIMATION: `${url}/animation.json`,
    MAP_STYLE: `${url}/map/style.json?access_token={token}`,
    MAP_TOKEN: mapToken,
    GEOCODING_HOST: url,
    DESK_BRIDGE: url,
    DEVICE_HOST: '127.0.0.1',
    DEVICE_PORT: '5743',
    DEMO_OWNER: `${emails.demoOwner}:${clearPassword}`,
  };
}
