import type { Page } from '@playwright/test';
import { median } from './browser';

const LIMIT_MS = 100;
const DAYS = 15;

/** Milliseconds from a press that brings new data until the chart has drawn them. Runs in the page. */
async function timeToDraw(): Promise<number> {
  const canvas = document.querySelector('[role=group][aria-label=Day]')!.getElementsByTagName('canvas');
  const before = canvas[0]?.toDataURL();
  const start = performance.now();
  document.querySelector<HTMLElement>('[role=button][aria-label=Draw]')!.click();
  while (canvas[0]?.toDataURL() === before) await new Promise(requestAnimationFrame);
  return performance.now() - start;
}

/** A day of 288 points and five series, from its data to the picture. */
export async function benchChart(page: Page, galleryUrl: string): Promise<string[]> {
  await page.goto(`${galleryUrl}?section=charts`);
  await page.locator('canvas').first().waitFor();
  const times: number[] = [];
  for (let day = 0; day < DAYS; day++) {
    times.push(await page.evaluate(timeToDraw));
    // The change to the new curves moves for a moment.
    await page.waitForTimeout(500);
  }
  const time = median(times);
  return [
    `chart: a day of five series drawn ${time.toFixed(0)} ms after its data, ${times[0].toFixed(0)} ms the first time (limit ${LIMIT_MS} ms): ${time < LIMIT_MS ? 'good' : 'TOO SLOW'}`,
  ];
}
