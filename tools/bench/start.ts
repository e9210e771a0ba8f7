import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Browser } from '@playwright/test';
import { startSimulator } from '../../simulator/server';
import { serveFiles } from '../../simulator/serverFiles';
import { median, openPhone } from './browser';

const ROUNDS = 15;

/** The client sends no request before its first 300 ms have passed. */
const FIXED_WAIT_MS = 300;

/** Runs in the page: tells when the first field can be typed into. Asking for it would cost the page time. */
const TELL_FIELD = `new MutationObserver((_, observer) => {
  if (!document.querySelector('input')) return;
  observer.disconnect();
  requestAnimationFrame(() => {
    performance.mark('usable');
    setTimeout(() => console.log('usable'));
  });
}).observe(document, { childList: true, subtree: true });`;

/** Runs in the page: lets the client go on at once where it would wait. */
const SKIP_WAITS = `const wait = setTimeout;
globalThis.setTimeout = (run, delay, ...rest) => wait(run, delay <= ${FIXED_WAIT_MS} ? 0 : delay, ...rest);`;

async function serveEmptyApp() {
  const files = serveFiles(`${process.cwd()}/dist/empty`, () => ({}));
  const server = createServer((request, response) => void files(request, response, request.url ?? '/'));
  await new Promise<void>((resolve) => void server.listen(0, '127.0.0.1', resolve));
  return { url: `http://localhost:${(server.address() as AddressInfo).port}`, close: () => server.close() };
}

interface Start {
  /** Milliseconds from opening the address until a field can be typed into. */
  usable: number;
  /** How many of them the cloud took to tell the latest version. */
  versionRequest: number;
}

async function start(browser: Browser, url: string, slowdown: number, skipsWaits = false): Promise<Start> {
  const page = await openPhone(browser, slowdown);
  await page.addInitScript(skipsWaits ? SKIP_WAITS + TELL_FIELD : TELL_FIELD);
  const usable = page.waitForEvent('console', (message) => message.text() === 'usable');
  await page.goto(url, { waitUntil: 'commit' });
  await usable;
  const [time, versionRequest = 0] = await page.evaluate(() => [
    performance.getEntriesByName('usable')[0].startTime,
    performance.getEntriesByType('resource').find(({ name }) => name.includes('/appVersion/'))?.duration,
  ]);
  await page.context().close();
  return { usable: time!, versionRequest };
}

/** How long the client takes to its login page, beside an empty app built with the same tools. */
export async function benchStart(browser: Browser): Promise<string[]> {
  const [client, empty] = await Promise.all([startSimulator({ port: 0, devicePort: 0, quiet: true }), serveEmptyApp()]);
  const lines: string[] = [];
  for (const slowdown of [1, 6]) {
    const times = { all: [] as number[], waits: [] as number[], own: [] as number[], empty: [] as number[] };
    for (let round = 0; round < ROUNDS; round++) {
      const usual = await start(browser, client.url, slowdown);
      times.all.push(usual.usable);
      times.waits.push(usual.versionRequest + FIXED_WAIT_MS);
      const hurried = await start(browser, client.url, slowdown, true);
      times.own.push(hurried.usable - hurried.versionRequest);
      times.empty.push((await start(browser, empty.url, slowdown)).usable);
    }
    const [all, waits, own, least] = [times.all, times.waits, times.own, times.empty].map(median);
    const limit = 1.5 * least + waits;
    lines.push(
      slowdown === 1 ? 'at full speed' : `with the processor slowed ${slowdown} times`,
      `  login page usable after ${all.toFixed(0)} ms, an empty app with the same tools after ${least.toFixed(0)} ms`,
      `  limit: 1.5 times the empty app and the fixed waits, ${limit.toFixed(0)} ms: ${all <= limit ? 'good' : 'TOO SLOW'}`,
      `  of its own the client works for ${own.toFixed(0)} ms, ${(own / least).toFixed(2)} times the empty app`,
    );
  }
  await client.close();
  empty.close();
  return lines;
}
