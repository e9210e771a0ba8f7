import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { withCamera } from './withCamera';

const serial = 'A110240000130045';
const other = 'A100240000312045';

/** From the start of the client, as somebody without a network does. */
async function connectLocally(page: Page, way?: string): Promise<void> {
  await page.goto('/');
  await page.getByRole('link', { name: 'Direct connection' }).click();
  if (way) await page.getByRole('button', { name: way }).click();
}

const enterAsOwner = async (page: Page) => {
  await page.getByRole('button', { name: 'Sign In', exact: true }).filter({ visible: true }).click();
  await expect(page.getByText('Grid code')).toBeVisible();
};
const back = (page: Page) => page.getByRole('button', { name: 'Back' }).filter({ visible: true }).last().click();
const device = (page: Page, name: string) => page.getByRole('button', { name }).filter({ visible: true });
const sessionOf = (page: Page) => page.evaluate('client.directConnect.sn');

test.afterEach(({ simulator }) => {
  const { air } = simulator.devices;
  air.isOn = true;
  for (const each of air.devices) each.connectsAfter = undefined;
});

test('whoever scans the code on the inverter is in', async ({ baseURL, launchOptions, simulator }, testInfo) => {
  await withCamera(`${serial}-123456`, { launchOptions, testInfo, baseURL }, async (page) => {
    await connectLocally(page, 'Scan');
    await expect(page.getByText('Log in as').first()).toBeVisible({ timeout: 15_000 });

    simulator.devices.air.devices.find(({ name }) => name === serial)?.device?.hangUp();
    await page.getByRole('button', { name: 'Reconnect' }).click();
    await expect(page.getByRole('alertdialog')).toBeHidden();
    await enterAsOwner(page);
    expect(await sessionOf(page)).toBe(serial);
  });
});

test('when the scanned inverter is out of reach, the other ways are shown', async ({
  baseURL,
  launchOptions,
}, testInfo) => {
  await withCamera('A110240000130099', { launchOptions, testInfo, baseURL }, async (page) => {
    await page.clock.install();
    await connectLocally(page, 'Scan');
    await expect(page.getByText('A110240000130099')).toBeVisible({ timeout: 15_000 });
    await page.clock.fastForward(10_000);
    await page.getByRole('button', { name: 'Bluetooth connection' }).filter({ visible: true }).click();
    await expect(device(page, serial)).toBeVisible();
  });
});

test('without Bluetooth it is offered to switch it on', async ({ page, simulator }) => {
  simulator.devices.air.isOn = false;
  await connectLocally(page, 'Bluetooth connection');
  await page.getByRole('button', { name: 'Switch on Bluetooth' }).click();
  await device(page, serial).click();
  await enterAsOwner(page);
});

test('an inverter that answers too late is told, and never takes the place of the chosen one', async ({
  page,
  simulator,
}) => {
  const slow = simulator.devices.air.devices.find(({ name }) => name === serial)!;
  slow.connectsAfter = 3000;
  const bridge = page.waitForEvent('websocket', (socket) => socket.url().includes('/bluetooth'));
  await connectLocally(page, 'Bluetooth connection');
  // Before that the search has to end, which doesn't count.
  const attempt = (await bridge).waitForEvent('framesent', ({ payload }) => payload.includes('"connect"'));
  await device(page, serial).click();
  await attempt;
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.clock.fastForward(10_000);
  await expect(page.getByText('Connection fails')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveText('Keep your phone close to the device.');

  // Left in the middle: the answer finds nobody waiting.
  await device(page, serial).click();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await back(page);
  await page.getByRole('button', { name: 'Bluetooth connection' }).click();
  await device(page, other).click();
  await enterAsOwner(page);
  await page.waitForTimeout(slow.connectsAfter);
  expect(await sessionOf(page)).toBe(other);
  await expect(page.getByText('Grid code')).toBeVisible();
});

test('an inverter is found by its serial number', async ({ page }) => {
  await connectLocally(page, 'Bluetooth connection');
  await page.getByRole('button', { name: 'Scan code' }).click();
  await page.getByRole('button', { name: 'Enter serial number' }).click();
  const search = page.getByRole('searchbox');
  await search.fill('A110240000130099');
  await search.press('Enter');
  await expect(page.getByText('No device has answered')).toBeVisible({ timeout: 10_000 });
  await search.fill(other);
  await search.press('Enter');
  await device(page, other).click();
  await enterAsOwner(page);
  expect(await sessionOf(page)).toBe(other);
});
