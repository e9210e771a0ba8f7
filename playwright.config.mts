import { defineConfig } from '@playwright/test';
import chromium from '@sparticuz/chromium';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  outputDir: 'test-results',
  workers: '100%',
  fullyParallel: true,
  reporter: 'list',
  // Every core runs a browser with a plant of its own: on a busy machine a page may take its time.
  timeout: 60_000,
  expect: { timeout: 10_000 },
  // What fails twice is a fault; the list names what needed a second run.
  retries: 1,
  use: {
    viewport: { width: 390, height: 844 },
    screenshot: 'only-on-failure',
    // Linux gets its browser from npm; elsewhere the installed Chrome is used. No browser is downloaded.
    ...(process.platform === 'linux'
      ? { launchOptions: { executablePath: await chromium.executablePath() } }
      : { channel: 'chrome' }),
  },
});
