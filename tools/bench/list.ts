import type { CDPSession, Page } from '@playwright/test';
import { median } from './browser';

const RUNS = 5;
const LIMIT_MS = 50;
/** In pixels and pixels a second: somebody swings quickly through the list. */
const WAY = 15_000;
const SPEED = 3000;

// As text: the compiler would add calls of its own to the function.
const markFrames = `requestAnimationFrame(function next(startTime) {
  performance.mark('frame', { startTime });
  requestAnimationFrame(next);
})`;

/** The longest frame, in milliseconds, while the first rows of the gallery's long list scroll by. */
async function longestFrame(page: Page, session: CDPSession, galleryUrl: string): Promise<number> {
  await page.goto(`${galleryUrl}?section=longList`);
  await page.getByText('Station 1', { exact: true }).waitFor();
  // What is left to do after the start is no part of the scrolling.
  await page.waitForTimeout(2000);
  await session.send('HeapProfiler.collectGarbage');

  await page.evaluate(markFrames);
  await session.send('Input.synthesizeScrollGesture', { x: 200, y: 400, yDistance: -WAY, speed: SPEED });
  const starts = await page.evaluate(() => performance.getEntriesByName('frame').map(({ startTime }) => startTime));
  return Math.max(...starts.slice(1).map((start, i) => start - starts[i]));
}

/** How smoothly a list of 10,000 rows scrolls, on a page whose processor is slowed four times. */
export async function benchList(page: Page, galleryUrl: string): Promise<string[]> {
  const session = await page.context().newCDPSession(page);
  const longest: number[] = [];
  for (let run = 0; run < RUNS; run++) longest.push(await longestFrame(page, session, galleryUrl));
  const frame = median(longest);
  return [
    `list: the longest frame while scrolling takes ${frame.toFixed(0)} ms, median of ${RUNS} runs (limit ${LIMIT_MS} ms): ${frame <= LIMIT_MS ? 'good' : 'TOO SLOW'}`,
  ];
}
