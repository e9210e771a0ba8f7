import { chromium, type LaunchOptions, type Page, type TestInfo } from '@playwright/test';
import { filmOf } from './filmOf';

/** Runs a journey in a browser of its own, whose camera sees a code all the time. */
export async function withCamera(
  code: string,
  { launchOptions, testInfo, baseURL }: { launchOptions: LaunchOptions; testInfo: TestInfo; baseURL?: string },
  journey: (page: Page) => Promise<void>,
): Promise<void> {
  const film = filmOf(code, testInfo.outputPath('code.y4m'));
  const camera = ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'];
  const browser = await chromium.launch({
    ...launchOptions,
    args: [...camera, `--use-file-for-fake-video-capture=${film}`],
  });
  await journey(await browser.newPage({ baseURL, viewport: { width: 390, height: 844 }, permissions: ['camera'] }));
  await browser.close();
}
