import type { Page } from '@playwright/test';
import { median } from './browser';

const SLOWDOWN = 4;
const RUNS = 5;
const LIMIT_MS = 50;
/** In pixels and pixels a second: a list that is swung through quickly. */
const WAY = 15_000;
const SPEED = 3000;

// As text: the compiler would add calls of its own to the function.
const markFrames = `requestAnimationFrame(function next(startTime) {
  performance.mark('frame', { startTime });
  requestAnimationFrame(next);
})`;

/** The longest frame, in milliseconds, while the first rows of the gallery's long list scroll by. */
async function longestFrame(page: Page, galleryUrl: string): Promise<number> {
  await page.goto(`${galleryUrl}?section=longList`);
  await page.getByText('Station 1', { exact: true }).waitFor();
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  // What the start has left to do is no part of the scrolling.
  await page.waitForTimeout(2000);

  await page.evaluate(markFrames);
  await session.send('Input.synthesizeScrollGesture', { x: 200, y: 400, yDistance: -WAY, speed: SPEED });
  const starts = await page.evaluate(() => performance.getEntriesByName('frame').map(({ startTime }) => startTime));
  await session.detach();
  return Math.max(...starts.slice(1).map((start, i) => start - starts[i]));
}

/** How smoothly a list of 10,000 rows scrolls. */
export async function benchList(page: Page, galleryUrl: string): Promise<string[]> {
  const longest: number[] = [];
  for (let run = 0; run < RUNS; run++) longest.push(await longestFrame(page, galleryUrl));
  const worst = median(longest);
  const verdict = worst <= LIMIT_MS ? 'good' : 'TOO SLOW';
  return [
    `list: 10,000 rows scroll with a longest frame of ${worst.toFixed(0)} ms (processor slowed ${SLOWDOWN} times, limit ${LIMIT_MS} ms): ${verdict}`,
  ];
}
