import { type Browser, chromium, type Page } from '@playwright/test';
import npmChromium from '@sparticuz/chromium';

/** The browser that the tests use too: from npm on Linux, the installed Chrome elsewhere. */
export async function openBrowser(): Promise<Browser> {
  return chromium.launch(
    process.platform === 'linux' ? { executablePath: await npmChromium.executablePath() } : { channel: 'chrome' },
  );
}

/** A page like a phone's, in a session of its own, on a processor slowed so many times. */
export async function openPhone(browser: Browser, slowdown = 1): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

export const median = (values: number[]): number => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
