import type { Page } from '@playwright/test';
import { emails, expect, logIn, order, test } from './fixtures';

const sn = 'A110240000130045';

const open = (page: Page, route: string, params: object = {}) =>
  page.evaluate(`client.navigationRef.navigate('${route}', ${JSON.stringify({ sn, ...params })})`);
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('an inverter follows the prices of the day once it has taken the plan', async ({ page, simulator }) => {
  const { device } = simulator.plant.device(({ serial }) => serial === sn)!;
  await order(simulator, { pendingPolls: 0 });
  await logIn(page, emails.owner);
  await open(page, '/screens/paramsController/dynamicTime');
  await expect(page.getByText('Discharge battery').first()).toBeVisible();
  await expect(page.getByRole('img', { name: /^Standard price: 00:00 0\.\d+ €\/kWh, / })).toBeVisible();

  await order(simulator, { fail: [{ path: '/dynamic_elec_price/strategy/', body: null }] });
  await page.getByRole('tab', { name: 'Tomorrow' }).click();
  await expect(page.getByText('No price data', { exact: true })).toBeVisible();
  await expect(page.getByText('00 : 00-24 : 00')).toBeVisible();

  await order(simulator, { fail: [{ path: '/tou/cmd/status/', body: 'FAILED', times: 1 }] });
  await button(page, 'Run').click();
  await expect(page.getByText('Sending to the device failed.')).toBeVisible();
  await button(page, 'Confirm').click();
  // A second press within a second does not count.
  await expect(async () => {
    await button(page, 'Run')
      .click({ timeout: 1000 })
      .catch(() => {});
    await expect(page.getByRole('dialog', { name: 'Progress' })).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(page.getByText(/Succe\w+ 1$/)).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(button(page, 'Run')).toBeHidden();
  expect(device.priceMode?.using).toBe(true);
});

test('a touch on the turned chart tells the prices of an hour', async ({ page }) => {
  await logIn(page, emails.owner);
  await open(page, '/screens/paramsController/dynamicTime');
  await button(page, 'Full screen').click();
  const chart = page.getByRole('dialog').getByRole('img', { name: 'Standard price' });
  await expect(chart.locator('canvas')).toBeVisible();

  // The time runs down the screen.
  const { x, y, height, width } = (await chart.boundingBox())!;
  const plot = height - 60;
  const touch = (hour: number) => page.mouse.click(x + width / 2, y + 45 + (plot * hour) / 24);
  await touch(19.2);
  await expect(page.getByText('19:00-20:00')).toBeVisible();
  await touch(2.2);
  await expect(page.getByText('02:00-03:00')).toBeVisible();
  await page.getByRole('tab', { name: 'Tomorrow' }).last().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('tab', { name: 'Tomorrow' })).toHaveAttribute('aria-selected', 'true');
});

test('revenues of a period, up to the day at the station, and the log page by page', async ({ page, simulator }) => {
  await order(simulator, { clock: { time: Date.parse('2026-06-10T11:00Z') } });
  await logIn(page, emails.owner);
  await expect(button(page, '10.06.2026')).toBeVisible();
  await open(page, 'RevenueDetail', { date: '', dateType: 'toDate' });
  await expect(page.getByText('Total revenue')).toBeVisible();
  await page.getByRole('tab', { name: 'Day' }).click();
  await expect(button(page, '10.06.2026')).toBeVisible();
  await button(page, 'Full screen').click();
  await page.getByRole('dialog').getByRole('tab', { name: 'Year' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByText('Yearly revenue')).toBeVisible();

  await open(page, '/screens/paramsController/IntelligentMode/ErrorLog');
  const entries = page.getByText(/^14:05:00/).filter({ visible: true });
  await expect(entries.first()).toBeVisible();
  const first = await entries.first().textContent();
  await entries.first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText('End of the list')).toBeVisible({ timeout: 500 });
  }).toPass();
  await entries.last().click();
  await expect(page.getByText('Possible cause')).toBeVisible();
  expect(await entries.first().textContent()).not.toBe(first);
});
