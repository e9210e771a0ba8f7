import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Browser } from '@playwright/test';
import { startSimulator } from '../../simulator/server';
import { serveFiles } from '../../simulator/serverFiles';
import { median, openPhone } from './browser';

/** The navigator is asked every so often whether it is ready. */
const FIXED_WAIT_MS = 300;
const ROUNDS = 9;

async function serveEmptyApp() {
  const files = serveFiles(`${process.cwd()}/dist/empty`, () => ({}));
  const server = createServer((request, response) => void files(request, response, request.url ?? '/'));
  await new Promise<void>((resolve) => void server.listen(0, '127.0.0.1', resolve));
  return { url: `http://localhost:${(server.address() as AddressInfo).port}`, close: () => server.close() };
}

/** Milliseconds from opening the address until a field can be typed into, without the waits that are part of the start. */
async function timeToField(browser: Browser, url: string, slowdown: number): Promise<number> {
  const page = await openPhone(browser, slowdown);
  await page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('input')) return;
      observer.disconnect();
      requestAnimationFrame(() => performance.mark('usable'));
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForFunction(() => performance.getEntriesByName('usable').length > 0);
  const [usable, versionRequest] = await page.evaluate(() => [
    performance.getEntriesByName('usable')[0].startTime,
    performance.getEntriesByType('resource').find(({ name }) => name.includes('/appVersion/'))?.duration,
  ]);
  await page.context().close();
  return versionRequest === undefined ? usable! : usable! - versionRequest - FIXED_WAIT_MS;
}

/** How long the client takes to its login page, beside an empty app built with the same tools. */
export async function benchStart(browser: Browser): Promise<string[]> {
  const [client, empty] = await Promise.all([startSimulator({ port: 0, devicePort: 0, quiet: true }), serveEmptyApp()]);
  const lines: string[] = [];
  for (const slowdown of [1, 6]) {
    const times = { client: [] as number[], empty: [] as number[] };
    for (let round = 0; round < ROUNDS; round++) {
      times.client.push(await timeToField(browser, client.url, slowdown));
      times.empty.push(await timeToField(browser, empty.url, slowdown));
    }
    const [ours, least] = [median(times.client), median(times.empty)];
    const speed = slowdown === 1 ? 'full speed' : `processor slowed ${slowdown} times`;
    lines.push(
      `login page usable after ${ours.toFixed(0)} ms, an empty app after ${least.toFixed(0)} ms: ${(ours / least).toFixed(2)} times as long (${speed})`,
    );
  }
  await client.close();
  empty.close();
  return lines;
}
