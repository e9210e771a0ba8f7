import type { Page } from '@playwright/test';
import type { Simulator } from '../simulator/server';
import { emails, expect, logInV1, order } from './fixtures';
import { serials } from './visits/serials';

export const cellar = { id: 'cellar', deviceSn: serials.hybrid, deviceName: 'Cellar', deviceType: 2 };

export const seen = { visible: true };
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter(seen).last();

export function bankOf({ plant }: Simulator, { deviceSn }: typeof cellar) {
  const { station, device } = plant.device(({ serial }) => serial === deviceSn)!;
  return plant.registers.of(station, device);
}

export const navigate = (page: Page, route: string, params: object) =>
  page.evaluate(`client.navigationRef.navigate('${route}', ${JSON.stringify(params)})`);

/** The installer in the legacy interface, whose clock a test can move on. */
export async function enterAsInstaller(page: Page, simulator: Simulator) {
  // Devices take at once what they otherwise take in two seconds.
  await order(simulator, { clock: { speed: 100 } });
  await page.goto('/');
  await page.waitForFunction('client.navigationRef.isReady()');
  await logInV1(page, emails.installer);
}

/** Lets the time pass until the end of a send is told, and closes that. */
export async function finish(page: Page, outcome: RegExp) {
  await expect(page.getByText(/^Total/)).toBeVisible();
  await expect(async () => {
    await page.clock.runFor(1000);
    await expect(page.getByText(outcome)).toBeVisible({ timeout: 100 });
  }).toPass({ intervals: [20] });
  await button(page, 'Confirm').click();
  await expect(page.getByText(outcome)).toBeHidden();
}
