import { defineConfig } from '@playwright/test';
import chromium from '@sparticuz/chromium';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  outputDir: 'test-results',
  workers: '100%',
  fullyParallel: true,
  reporter: 'list',
  timeout: 30_000,
  use: {
    viewport: { width: 390, height: 844 },
    screenshot: 'only-on-failure',
    // Linux gets its browser from npm; elsewhere the installed Chrome is used. No browser is downloaded.
    ...(process.platform === 'linux'
      ? { launchOptions: { executablePath: await chromium.executablePath() } }
      : { channel: 'chrome' }),
  },
});
