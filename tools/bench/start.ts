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

/** Milliseconds from opening the address until a field can be typed into: in all, and without the fixed waits. */
async function timeToField(browser: Browser, url: string, slowdown: number): Promise<[all: number, own: number]> {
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
  return [usable!, versionRequest === undefined ? usable! : usable! - versionRequest - FIXED_WAIT_MS];
}

/** How long the client takes to its login page, beside an empty app built with the same tools. */
export async function benchStart(browser: Browser): Promise<string[]> {
  const [client, empty] = await Promise.all([startSimulator({ port: 0, devicePort: 0, quiet: true }), serveEmptyApp()]);
  const lines: string[] = [];
  for (const slowdown of [1, 6]) {
    const times = { all: [] as number[], own: [] as number[], empty: [] as number[] };
    for (let round = 0; round < ROUNDS; round++) {
      const [all, own] = await timeToField(browser, client.url, slowdown);
      times.all.push(all);
      times.own.push(own);
      times.empty.push((await timeToField(browser, empty.url, slowdown))[0]);
    }
    const [all, own, least] = [times.all, times.own, times.empty].map(median);
    lines.push(
      slowdown === 1 ? 'at full speed' : `with the processor slowed ${slowdown} times`,
      `  login page usable after ${all.toFixed(0)} ms; ${own.toFixed(0)} ms without the fixed waits, in which part of the start is done`,
      `  an empty app with the same tools after ${least.toFixed(0)} ms: the client takes ${(own / least).toFixed(2)} times as long`,
    );
  }
  await client.close();
  empty.close();
  return lines;
}
