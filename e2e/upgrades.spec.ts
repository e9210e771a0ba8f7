/*
 * Follows firmware upgrades that an installer orders, for a single device and for a whole station,
 * and checks both the page and the simulator's list of upgrades. The steps of the first test build
 * on each other: the consent ticked for the refused order is still there when the order is
 * repeated, and that order is then looked up in the history. Failures and delays are set with
 * order just before the press that is to meet them.
 */
import type { Page } from '@playwright/test';
import { emails, expect, logIn, order, test } from './fixtures';
import { serials } from './visits/serials';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name }).filter({ visible: true });
const consent = (page: Page) => page.getByRole('checkbox', { name: /The device’s owner has agreed/ });
const confirm = (page: Page) => page.getByRole('alertdialog').getByRole('button', { name: 'OK' });
/**
 * The params are written into the expression as JSON, so they must be plain data; undefined values
 * and functions would be lost.
 */
const open = (page: Page, route: string, params: object) =>
  page.evaluate(`client.navigationRef.navigate('${route}', ${JSON.stringify(params)})`);

test('an installer upgrades a device once and sees how it went', async ({ page, simulator }) => {
  const { plant } = simulator;
  const before = plant.upgrades.length;
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  await open(page, 'firmware', { screen: '/firmware/firmwareList' });
  const search = page.getByRole('searchbox', { name: 'Station name/SN' }).filter({ visible: true });
  await search.fill(serials.hybrid);
  await search.press('Enter');
  // Waits until the search has narrowed the list to one device before that device is pressed.
  await expect(button(page, /Latest version/)).toHaveCount(1);
  await button(page, new RegExp(serials.hybrid)).click();

  await test.step('a refused order leaves the consent as it was', async () => {
    await expect(button(page, 'Upgrade Now')).toBeDisabled();
    await consent(page).click();
    await order(simulator, { fail: [{ path: '/burn/save', code: 'error.1' }] });
    await button(page, 'Upgrade Now').click();
    await confirm(page).click();
    await expect(page.getByRole('alertdialog')).toBeHidden();
    await expect(consent(page)).toBeChecked();
    expect(plant.upgrades).toHaveLength(before);
  });

  await test.step('while an order is under way there is no second one', async () => {
    await order(simulator, { fail: [], delay: 1500 });
    await expect(async () => {
      // isHidden answers at once without waiting, so Upgrade Now is pressed only while the
      // question is not there. A press that came too early is made up for in the next round.
      if (await confirm(page).isHidden()) await button(page, 'Upgrade Now').click({ timeout: 500 });
      await expect(confirm(page)).toBeVisible({ timeout: 1000 });
    }).toPass();
    await confirm(page).click();
    await expect(confirm(page)).toBeDisabled();
    await expect(page.getByText('Updating in the background…')).toBeVisible();
    await order(simulator, { delay: 0 });
    expect(plant.upgrades).toHaveLength(before + 1);
  });

  await test.step('the user returns to the list, and the history tells of each part', async () => {
    await expect(tab(page, 'Update history')).toBeVisible();
    await tab(page, 'Update history').click();
    await button(page, new RegExp(`${serials.hybrid} (Waiting|Updating)`)).click();
    await expect(page.getByRole('progressbar')).toHaveCount(2);
    // Moves the simulator's clock 20 seconds on, so the upgrade is over without the test waiting
    // for it.
    plant.clock.set({ time: plant.clock.now() + 20_000 });
    await page.evaluate('client.navigationRef.goBack()');
    await expect(button(page, new RegExp(`${serials.hybrid} Succeeded`)).first()).toBeVisible();
  });

  await test.step('the history can be narrowed to what has failed', async () => {
    await button(page, 'Filter').click();
    await page.getByRole('checkbox', { name: 'Fail' }).click();
    await button(page, 'Confirm').click();
    await expect(button(page, / Succeeded/)).toHaveCount(0);
    // Relies on the plant holding exactly one failed upgrade from the start; the order refused
    // above did not become an entry.
    await expect(button(page, / Fail/)).toHaveCount(1);
  });

  await test.step('the device is up to date, which is told only when it is known', async () => {
    // The reply arrives but holds nothing. The page must then offer another try and not take the
    // missing version for the latest one.
    await order(simulator, { fail: [{ path: '/firmware/version/', body: null }] });
    await open(page, '/screens/paramsController/firmwareUpdate', { sn: serials.hybrid });
    await expect(button(page, 'Try again')).toBeVisible();
    await order(simulator, { fail: [] });
    await button(page, 'Try again').click();
    await expect(page.getByRole('status').filter({ hasText: 'Already the latest version' })).toBeVisible();
    await expect(tab(page, 'Update history')).toBeVisible();
  });
});

test('an upgrade of a whole station returns to its devices', async ({ page, simulator }) => {
  await logIn(page, emails.installer);
  await button(page, 'Close').click();
  const station = simulator.plant.stations.find(({ devices }) =>
    devices.some(({ serial }) => serial === serials.ownBattery),
  )!;
  await open(page, '/distributor/station-Gl', { id: station.id });
  await confirm(page).click();
  await expect(page.getByText(serials.ownBattery)).toBeVisible();
  await expect(button(page, 'Back')).toBeVisible();
  await consent(page).click();
  // The order arrives, its reply doesn't.
  await page.route('**/kxv/check/**', async (route) => {
    // Only the POST reaches the simulator, through route.fetch, and takes effect there; then the
    // request is aborted, so the page sees a network failure either way. It still has to tell of
    // an upgrade under way and return to the devices.
    if (route.request().method() === 'POST') await route.fetch();
    await route.abort();
  });
  await button(page, 'Upgrade Now').click();
  await confirm(page).click();
  await expect(page.getByText('Updating in the background…')).toBeVisible();
  await expect(tab(page, 'Devices')).toBeVisible();
  await expect(page.getByText('Updating in the background…')).toBeHidden();
  // Looks at index 0, so it relies on the new order standing at the front of the list.
  expect(simulator.plant.upgrades[0].serial).toBe(serials.ownBattery);
});
