import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Cloud, Failure } from './cloud/makeApi';

type Orders = {
  delay?: number;
  /** How often a command to a device is reported as pending. */
  pendingPolls?: number;
  /** Time-of-use plans fail at the device. */
  refusesPlans?: boolean;
  fail?: Failure[];
  expire?: boolean;
  reset?: boolean;
  clock?: { time?: number; speed?: number };
};

const localAddresses = ['127.0.0.1', '::1', '::ffff:127.0.0.1'];

/**
 * Switches for tests, for programs on this machine only. GET /simulator/state tells the present state and the code that
 * last went to ?email=; POST /simulator/orders changes what its body names.
 */
export async function answerControl(cloud: Cloud, request: IncomingMessage, response: ServerResponse, url: URL) {
  const origin = request.headers.origin;
  const isOwn = !origin || ['localhost', '127.0.0.1'].includes(new URL(origin).hostname);
  if (!localAddresses.includes(request.socket.remoteAddress ?? '') || !isOwn) {
    response.writeHead(403).end();
    return;
  }
  if (request.method === 'POST' && url.pathname === '/simulator/orders') {
    let text = '';
    for await (const part of request) text += part;
    carryOut(cloud, JSON.parse(text) as Orders);
  } else if (request.method !== 'GET' || url.pathname !== '/simulator/state') {
    response.writeHead(404).end();
    return;
  }
  const { clock } = cloud.plant;
  const code = cloud.session.codeOf(url.searchParams.get('email') ?? '') ?? null;
  response
    .writeHead(200, { 'Content-Type': 'application/json' })
    .end(JSON.stringify({ time: clock.now(), speed: clock.speed, delay: cloud.delay, fail: cloud.failures, code }));
}

function carryOut(cloud: Cloud, { delay, pendingPolls, refusesPlans, fail, expire, reset, clock }: Orders): void {
  if (reset) {
    cloud.plant.reset();
    cloud.delay = 0;
    cloud.relay.pendingPolls = 1;
    cloud.relay.refusesPlans = false;
    cloud.failures = [];
  }
  if (delay !== undefined) cloud.delay = delay;
  if (pendingPolls !== undefined) cloud.relay.pendingPolls = pendingPolls;
  if (refusesPlans !== undefined) cloud.relay.refusesPlans = refusesPlans;
  if (fail) cloud.failures = fail;
  if (expire) cloud.session.expireAll();
  if (clock) cloud.plant.clock.set(clock);
}
