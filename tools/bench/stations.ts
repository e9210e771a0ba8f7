import type { Browser, Page } from '@playwright/test';
import { submitLogin } from '../../e2e/fixtures';
import { emails } from '../../simulator/plant/emails';
import { startSimulator } from '../../simulator/server';
import { median, openPhone } from './browser';

const STATIONS = 10_000;
const SLOWDOWN = 4;
const ROUNDS = 7;
const DRAGS = 30;
/** Two presses on an arrow count as two, and two turns of the wheel as two drags. */
const PAUSE_MS = 1200;
const FRAME_LIMIT_MS = 50;
const OPENING_LIMIT_MS = 300;

const verdict = (time: number, limit: number) =>
  `(processor slowed ${SLOWDOWN} times, limit ${limit} ms): ${time <= limit ? 'good' : 'TOO SLOW'}`;

// As text: the compiler would add calls of its own to these functions, which run in the page.
const markFrames = `requestAnimationFrame(function next(startTime) {
  performance.mark('frame', { startTime });
  requestAnimationFrame(next);
})`;
/** Presses the first card; tells the milliseconds until the station's page is drawn, and until its powers are. */
const openFirst = `(async () => {
  const drawn = async (isThere) => {
    do await new Promise(requestAnimationFrame);
    while (!isThere());
    return performance.now() - start;
  };
  const start = performance.now();
  document.querySelector('[role=button][aria-label^=Station]').click();
  return [
    await drawn(() => /E-this year/.test(document.body.textContent)),
    await drawn(() => / kW(?![hp])/.test(document.body.textContent)),
  ];
})()`;

/** The longest frame of each drag through the list, after which another page follows. */
async function dragFrames(page: Page): Promise<number[]> {
  const session = await page.context().newCDPSession(page);
  await page.evaluate(markFrames);
  const longest: number[] = [];
  for (let drag = 0; drag < DRAGS; drag++) {
    await page.waitForTimeout(PAUSE_MS);
    await page.evaluate(() => performance.clearMarks('frame'));
    await session.send('Input.synthesizeScrollGesture', { x: 200, y: 600, yDistance: -1500, speed: 3000 });
    const starts = await page.evaluate(() => performance.getEntriesByName('frame').map(({ startTime }) => startTime));
    longest.push(Math.max(...starts.slice(1).map((start, i) => start - starts[i])));
  }
  await session.detach();
  return longest;
}

async function timesToOpen(page: Page): Promise<number[][]> {
  const times: number[][] = [];
  for (let round = 0; round < ROUNDS; round++) {
    times.push(await page.evaluate<number[]>(openFirst));
    await page.waitForTimeout(PAUSE_MS);
    await page.getByRole('button', { name: 'Back' }).click();
    await page.waitForTimeout(PAUSE_MS);
  }
  return times;
}

/** An installer's list of very many stations: how smoothly it scrolls, and how soon a station's page is there. */
export async function benchStations(browser: Browser): Promise<string[]> {
  const simulator = await startSimulator({ port: 0, devicePort: 0, quiet: true, moreStations: STATIONS });
  const page = await openPhone(browser, SLOWDOWN);
  await page.goto(simulator.url);
  await submitLogin(page, emails.installer);
  await page.getByRole('button', { name: 'Station 00001' }).waitFor();
  await page.getByRole('button', { name: 'Close', exact: true }).click();

  const opening = await timesToOpen(page);
  const [shown, figures] = [0, 1].map((step) => median(opening.map((times) => times[step])));
  const frame = median(await dragFrames(page));
  await page.context().close();
  await simulator.close();
  return [
    `a station's page drawn ${shown.toFixed(0)} ms after the press, its powers after ${figures.toFixed(0)} ms ${verdict(shown, OPENING_LIMIT_MS)}`,
    `${STATIONS} stations: a drag and the next page with a longest frame of ${frame.toFixed(0)} ms ${verdict(frame, FRAME_LIMIT_MS)}`,
  ];
}
