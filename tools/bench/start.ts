import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Browser } from '@playwright/test';
import { startSimulator } from '../../simulator/server';
import { serveFiles } from '../../simulator/serverFiles';
import { median, openPhone } from './browser';

const ROUNDS = 15;

/** Runs in the page: tells when the first field can be typed into. Asking for it would cost the page time. */
const TELL_FIELD = `new MutationObserver((_, observer) => {
  if (!document.querySelector('input')) return;
  observer.disconnect();
  requestAnimationFrame(() => {
    performance.mark('usable');
    setTimeout(() => console.log('usable'));
  });
}).observe(document, { childList: true, subtree: true });`;

/** Lets the client go on at once where it waits for its first 300 ms to pass. */
const SKIP_WAITS = `const wait = setTimeout;
globalThis.setTimeout = (run, delay, ...rest) => wait(run, delay <= 300 ? 0 : delay, ...rest);`;

async function serveEmptyApp() {
  const files = serveFiles(`${process.cwd()}/dist/empty`, () => ({}));
  const server = createServer((request, response) => void files(request, response, request.url ?? '/'));
  await new Promise<void>((resolve) => void server.listen(0, '127.0.0.1', resolve));
  return { url: `http://localhost:${(server.address() as AddressInfo).port}`, close: () => server.close() };
}

/** Milliseconds from opening the address until a field can be typed into; `isOwn`: without the client's fixed waits. */
async function timeToField(browser: Browser, url: string, slowdown: number, isOwn = false): Promise<number> {
  const page = await openPhone(browser, slowdown);
  await page.addInitScript(isOwn ? SKIP_WAITS + TELL_FIELD : TELL_FIELD);
  const usable = page.waitForEvent('console', (message) => message.text() === 'usable');
  await page.goto(url, { waitUntil: 'commit' });
  await usable;
  const [time, versionRequest = 0] = await page.evaluate(() => [
    performance.getEntriesByName('usable')[0].startTime,
    performance.getEntriesByType('resource').find(({ name }) => name.includes('/appVersion/'))?.duration,
  ]);
  await page.context().close();
  return isOwn ? time! - versionRequest : time!;
}

/** How long the client takes to its login page, beside an empty app built with the same tools. */
export async function benchStart(browser: Browser): Promise<string[]> {
  const [client, empty] = await Promise.all([startSimulator({ port: 0, devicePort: 0, quiet: true }), serveEmptyApp()]);
  const lines: string[] = [];
  for (const slowdown of [1, 6]) {
    const times = { all: [] as number[], own: [] as number[], empty: [] as number[] };
    for (let round = 0; round < ROUNDS; round++) {
      times.all.push(await timeToField(browser, client.url, slowdown));
      times.own.push(await timeToField(browser, client.url, slowdown, true));
      times.empty.push(await timeToField(browser, empty.url, slowdown));
    }
    const [all, own, least] = [times.all, times.own, times.empty].map(median);
    lines.push(
      slowdown === 1 ? 'at full speed' : `with the processor slowed ${slowdown} times`,
      `  login page usable after ${all.toFixed(0)} ms; ${own.toFixed(0)} ms when it waits for nothing`,
      `  an empty app with the same tools after ${least.toFixed(0)} ms: the client takes ${(own / least).toFixed(2)} times as long`,
    );
  }
  await client.close();
  empty.close();
  return lines;
}
