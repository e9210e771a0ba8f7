import { defineConfig } from '@playwright/test';
import chromium from '@sparticuz/chromium';

const url = 'http://localhost:8090';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results',
  workers: 4,
  fullyParallel: true,
  reporter: 'list',
  timeout: 30_000,
  webServer: { command: 'npm run --silent serve', url, env: { PORT: '8090' }, reuseExistingServer: false },
  use: {
    baseURL: url,
    viewport: { width: 390, height: 844 },
    screenshot: 'only-on-failure',
    // Linux gets its browser from npm; elsewhere the installed Chrome is used. No browser is downloaded.
    ...(process.platform === 'linux'
      ? { launchOptions: { executablePath: await chromium.executablePath() } }
      : { channel: 'chrome' }),
  },
});
